// A picture that is forgotten: greyed, broken into blocks by a noise picture, and received like an old broadcast.
precision highp float;
uniform float _Intensity, _GrayScale, _HorizontalShake;
uniform vec2 _ScanLineJitter, _VerticalJump, _ColorDrift;
uniform sampler2D _NoiseTex;

float Chance(float x, float y) { return fract(sin(dot(vec2(x, y), vec2(12.9898, 78.233))) * 43758.5453); }

vec4 Paint(vec2 place, vec4 colour) {
    // The broadcast: lines that slip (far only in a picture that is broken as well, so that a whole one can be recognised), a roll upwards, a shake, colours that drift apart.
    // The small addition: pixels between two lines belong to the upper one, however the picture is cut for drawing.
    float line = floor(place.y * 270.0 + 0.001) / 270.0;
    float slip = Chance(line, floor(Time * 30.0)) * 2.0 - 1.0;
    slip *= step(_ScanLineJitter.y, abs(slip)) * _ScanLineJitter.x * (1.2 + 2.8 * step(0.001, _Intensity));
    float roll = mix(place.y, fract(place.y + _VerticalJump.y), _VerticalJump.x);
    float shake = (Chance(floor(Time * 30.0), 2.0) - 0.5) * _HorizontalShake;
    vec2 at = vec2(clamp(place.x + slip + shake, 0.0, 1.0), roll);
    float drift = sin(roll + _ColorDrift.y) * _ColorDrift.x;

    // The blocks: where the noise is strong enough, another part of the picture with its colours turned.
    vec4 noise = texture(_NoiseTex, place);
    float threshold = 1.001 - _Intensity * 1.001;
    float moved = step(threshold, pow(noise.b, 2.5)) * step(0.001, _Intensity);
    float turned = step(threshold, pow(noise.g, 3.5)) * step(0.001, _Intensity);
    at = mix(at, fract(at + (noise.xy - 0.5) * 0.6 * _Intensity), moved);

    vec4 seen = Sample(at);
    if (drift != 0.0) {
        vec4 beside = Sample(vec2(clamp(at.x + drift, 0.0, 1.0), at.y));
        seen = vec4(seen.r, beside.g, seen.b, max(seen.a, beside.a));
    }
    vec3 strange = clamp(seen.grb + (1.0 - dot(seen.rgb, vec3(1.0))) * 0.5 * seen.a, 0.0, seen.a);
    seen.rgb = mix(seen.rgb, strange, turned);
    seen.rgb = mix(seen.rgb, vec3(dot(seen.rgb, vec3(0.299, 0.587, 0.114))), clamp(_GrayScale, 0.0, 1.0));
    return seen * colour;
}
