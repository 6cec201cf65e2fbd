// Lets a picture that fills its rectangle end softly, over one pixel of the screen.
vec4 Paint(vec2 place, vec4 colour) {
    vec2 pixel = vec2(length(vec2(dFdx(place.x), dFdy(place.x))), length(vec2(dFdx(place.y), dFdy(place.y))));
    vec2 inside = min(place, 1.0 - place) / pixel;
    return Sample(place) * colour * clamp(min(inside.x, inside.y), 0.0, 1.0);
}
