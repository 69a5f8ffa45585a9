#version 330
in vec2 corner;
in vec4 hue;
in float shape;
out vec4 picture;

#ifdef SHAPED
// Each shape is a distance: below 0 inside.
float outline()
{
    float from = length(corner);
    if (shape < 1.5) return from - 0.92;
    if (shape < 2.5)
    {
        float ray = abs(fract(atan(corner.y, corner.x) / 6.2832 * 5.0 + 0.25) - 0.5) * 2.0;
        return from - mix(0.95, 0.42, ray);
    }
    if (shape < 3.5) return length(vec2(corner.x * 1.9, corner.y)) - 0.9 + 0.25 * corner.y;
    vec2 p = vec2(abs(corner.x), corner.y + 0.15);
    return length(vec2(p.x, p.y - 0.75 * sqrt(p.x))) - 0.72;
}
#endif

void main()
{
#ifdef SHAPED
    float inside = smoothstep(0.0, -0.12, outline());
    if (inside < 0.5) discard;
    float alpha = inside * hue.a;
#else
    // Steam fills the whole picture at times, layer over layer: it must cost next to nothing.
    float alpha = smoothstep(1.0, 0.1, length(corner)) * hue.a;
#endif
    picture = vec4(hue.rgb * alpha, alpha);
}
