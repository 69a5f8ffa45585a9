#version 330
#include air.glsl
in vec2 corner;
in vec4 hue;
in vec2 kind;
uniform vec3 light;
out vec4 picture;

// Each shape is a distance: below 0 inside.
float outline()
{
    float from = length(corner);
    if (kind.x < 1.5) return from - 0.92;
    if (kind.x < 2.5)
    {
        float ray = abs(fract(atan(corner.y, corner.x) / 6.2832 * 5.0 + 0.25) - 0.5) * 2.0;
        return from - mix(0.95, 0.42, ray);
    }
    if (kind.x < 3.5) return length(vec2(corner.x * 1.9, corner.y)) - 0.9 + 0.25 * corner.y;
    vec2 p = vec2(abs(corner.x), corner.y + 0.15);
    return length(vec2(p.x, p.y - 0.75 * sqrt(p.x))) - 0.72;
}

void main()
{
    float alpha = kind.x < 0.5 ? smoothstep(1.0, 0.1, length(corner)) : smoothstep(0.0, -0.12, outline());
    alpha *= hue.a;
    if (alpha < 0.004) discard;
    picture = vec4(soften(hue.rgb * mix(light, vec3(1.1), kind.y)) * alpha, alpha);
}
