// One direction of a soft blur; the second pass takes the other.
uniform vec2 _Step;
uniform float _Size;

vec4 Paint(vec2 place, vec4 colour) {
    vec2 reach = _Step * _Size * 0.004 * vec2(PictureSize.y / PictureSize.x, 1.0);
    vec4 sum = Sample(place) * 0.2270270;
    sum += (Sample(place + reach * 1.3846154) + Sample(place - reach * 1.3846154)) * 0.3162162;
    sum += (Sample(place + reach * 3.2307692) + Sample(place - reach * 3.2307692)) * 0.0702703;
    return sum * colour;
}
