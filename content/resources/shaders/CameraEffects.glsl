// All image effects of a camera in one pass. What the camera left transparent stays transparent, but for tint and vignette.
precision highp float;
uniform float _Glitch, _Arcade, _ArtefactFade, _ArtefactColorisation, _ArtefactParasite, _ArtefactNoise;
uniform float _Contrast, _Brightness, _Saturation, _ChromaticalFade, _ChromaticalIntensity, _ChromaticalSpeed;
uniform float _GrayScale, _MovieNoise, _FishEye, _Vignette;
uniform vec4 _Tint;

float Chance(vec2 at) {
    vec3 p = fract(vec3(at.xyx) * 0.1031);
    p += dot(p, p.yzx + 33.33);
    return fract((p.x + p.y) * p.z);
}

vec2 Bend(vec2 place, float amount) {
    vec2 fromMiddle = place - 0.5;
    return 0.5 + fromMiddle * (1.0 + amount * (dot(fromMiddle, fromMiddle) - 0.25));
}

vec4 Split(vec2 place, vec2 shift) {
    vec4 middle = Sample(place);
    if (shift == vec2(0.0)) return middle;
    vec4 left = Sample(place - shift), right = Sample(place + shift);
    return vec4(left.r, middle.g, right.b, max(middle.a, max(left.a, right.a)));
}

vec4 Paint(vec2 place, vec4 colour) {
    float beat = floor(Time * 24.0);

    if (_FishEye != 0.5) place = Bend(place, (_FishEye - 0.5) * 3.0);
    if (_Arcade > 0.0) place = Bend(place, _Arcade * 0.25);

    vec2 shift = vec2(0.0);
    if (_Glitch > 0.0) {
        float row = floor(place.y * 28.0);
        float jump = Chance(vec2(row, beat));
        if (jump < _Glitch * 0.6) {
            place.x += (Chance(vec2(beat, row)) - 0.5) * 0.16 * _Glitch;
            shift.x += 0.012 * _Glitch;
        }
    }
    if (_ArtefactFade > 0.0) {
        float band = smoothstep(0.97, 1.0, sin(place.y * 9.0 - Time * 2.3 * _ArtefactParasite));
        place.x += band * 0.02 * _ArtefactParasite * _ArtefactFade;
        shift.x += 0.004 * _ArtefactColorisation * _ArtefactFade;
    }
    if (_ChromaticalFade > 0.0) {
        float swing = 0.6 + 0.4 * sin(Time * 6.2831853 * _ChromaticalSpeed);
        shift += (place - 0.5) * 0.045 * _ChromaticalIntensity * swing * _ChromaticalFade;
    }
    vec4 seen = Split(place, shift);
    vec3 c = seen.rgb;

    float grey = dot(c, vec3(0.299, 0.587, 0.114));
    c = mix(vec3(grey), c, _Saturation);
    c = (c - 0.5 * seen.a) * _Contrast + 0.5 * seen.a;
    c *= _Brightness;
    if (_GrayScale > 0.0) c = mix(c, vec3(dot(c, vec3(0.299, 0.587, 0.114))), _GrayScale);

    vec2 pixel = floor(place * PictureSize);
    if (_ArtefactFade > 0.0) c += (Chance(pixel + beat * 7.0) - 0.5) * 0.18 * _ArtefactNoise * _ArtefactFade * seen.a;
    if (_MovieNoise > 0.0) {
        float grain = Chance(floor(place * vec2(640.0, 360.0)) + beat * 13.0) - 0.5;
        float scratch = step(0.9985, Chance(vec2(floor(place.x * 480.0), floor(beat / 3.0))));
        c += (grain * 0.35 + scratch * 0.35) * _MovieNoise * seen.a;
    }
    if (_Arcade > 0.0) {
        float line = 0.5 + 0.5 * sin(place.y * 1080.0 * 1.0471976);
        vec3 mask = 0.85 + 0.15 * cos(6.2831853 * (place.x * 480.0 + vec3(0.0, 0.333, 0.667)));
        c = mix(c, c * (0.72 + 0.42 * line) * mask * 1.12, _Arcade);
    }
    // Glowing particles add their light where nothing else is, and it must not be cut there.
    float light = max(seen.a, max(seen.r, max(seen.g, seen.b)));
    vec4 result = vec4(clamp(c, 0.0, light), seen.a);

    if (_Tint.a > 0.0) result = vec4(mix(result.rgb, _Tint.rgb, _Tint.a), mix(result.a, 1.0, _Tint.a));
    if (_Vignette > 0.0) {
        float far = length((ScreenPlace - 0.5) * vec2(1.6, 1.0));
        float dark = smoothstep(0.3 * _Vignette, 0.3 * _Vignette + 3.0 - 2.9 * _Vignette, far) * clamp(5.0 * _Vignette, 0.0, 1.0);
        result = vec4(result.rgb * (1.0 - dark), mix(result.a, 1.0, dark));
    }
    return result * colour;
}
