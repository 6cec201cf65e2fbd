// The song's background as it lies behind the trails: its dark areas lifted, so that it has less contrast than the notes, then all dimmed.
uniform vec4 _Lift; // the most that is added, with its alpha
uniform float _Dim;

vec4 Paint(vec2 place, vec4 colour) {
    vec3 seen = Sample(place).rgb;
    float brightness = sqrt(dot(seen * seen, vec3(0.241, 0.691, 0.068)));
    seen = mix(seen, _Lift.rgb, pow(1.0 - brightness, 5.0) * _Lift.a);
    return vec4(seen * (1.0 - _Dim), 1.0);
}
