#version 330
// What a lens that is sharp at one distance makes of all others, in small pictures: 0 how unsharp each point is, 1 blur. The last pass lays it over the sharp picture.
// Alpha is first that, 0.5 for sharp points and less for near ones; then how much of something near and unsharp spreads over a point.
in vec2 uv;
uniform sampler2D source;
uniform vec4 _BokehKernel[42];
out vec4 picture;
#include circle.glsl

void main()
{
#if STEP == 0
    picture = vec4(texture(source, uv).rgb, 0.5 + 0.5 * circle(uv));
#else
    vec4 sum = vec4(texture(source, uv).rgb, 1.0);
    // Whole pixels are good enough for so many looks.
    vec2 size = vec2(textureSize(source, 0)), middle = uv * size, reach = _CoCParams.z * _BokehShare * vec2(_CoCParams.w, 1.0) * size;
    float near = 0.0;
    int next = 0;
    for (int ring = 1; ring <= 3; ring++)
    {
        float radius = (float(ring) * 7.0 + 1.0) / 22.0;
        for (int point = 0; point < ring * 7; point++)
        {
            vec4 there = texelFetch(source, ivec2(clamp(middle + _BokehKernel[next++].xy * reach, vec2(0.0), size - 1.0)), 0);
            // What is sharp itself must not run into its surroundings.
            float unsharp = there.a * 2.0 - 1.0, reaches = clamp((abs(unsharp) - radius) * 10.0 + 1.0, 0.0, 1.0);
            sum += vec4(there.rgb, 1.0) * reaches;
            near += unsharp < -0.08 ? reaches : 0.0;
        }
    }
    // Half of the looks from the very edge of a thing end on it.
    picture = vec4(sum.rgb / sum.a, min(near / 21.0, 1.0));
#endif
}
