// Blends along edges that a comparison of neighbouring brightnesses finds.
float Light(vec4 c) { return dot(c.rgb, vec3(0.299, 0.587, 0.114)) + c.a * 0.1; }

vec4 Paint(vec2 place, vec4 colour) {
    vec2 pixel = 1.0 / PictureSize;
    vec4 middle = Sample(place);
    float nw = Light(Sample(place + vec2(-0.5, 0.5) * pixel)), ne = Light(Sample(place + vec2(0.5, 0.5) * pixel));
    float sw = Light(Sample(place + vec2(-0.5, -0.5) * pixel)), se = Light(Sample(place + vec2(0.5, -0.5) * pixel));
    float m = Light(middle);
    float lowest = min(m, min(min(nw, ne), min(sw, se))), highest = max(m, max(max(nw, ne), max(sw, se)));
    if (highest - lowest < max(0.04, highest * 0.1)) return middle * colour;

    vec2 along = vec2((sw + se) - (nw + ne), (nw + sw) - (ne + se));
    float small = max((nw + ne + sw + se) * 0.03125, 0.0078125);
    along = clamp(along / (min(abs(along.x), abs(along.y)) + small), -8.0, 8.0) * pixel;
    vec4 near = 0.5 * (Sample(place - along * 0.1666667) + Sample(place + along * 0.1666667));
    vec4 far = near * 0.5 + 0.25 * (Sample(place - along * 0.5) + Sample(place + along * 0.5));
    float found = Light(far);
    return (found < lowest || found > highest ? near : far) * colour;
}
