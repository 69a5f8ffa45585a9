#version 330
// One of the five steps of a lens that is sharp at one distance only: 0 circles, 1 smaller picture, 2 blur, 3 softer, 4 together.
in vec2 uv;
uniform sampler2D source;
uniform sampler2D circles; // half of it is sharp, less lies before the sharp distance, more behind
uniform sampler2D depth;
uniform vec4 _CoCParams;   // sharp distance, largest circle, largest radius, height by width
uniform vec4 _BokehKernel[42];
uniform vec2 clip;
uniform vec2 pixel;
out vec4 picture;

float circle(vec2 at) { return (texture(circles, at).r - 0.5) * 2.0; }

void main()
{
#if STEP == 0
    float d = texture(depth, uv).r * 2.0 - 1.0;
    float away = 2.0 * clip.x * clip.y / (clip.y + clip.x - d * (clip.y - clip.x));
    // Whoever stands at the sharp distance is sharp from nose to tail.
    away = _CoCParams.x + sign(away - _CoCParams.x) * max(abs(away - _CoCParams.x) - 1.3, 0.0);
    float size = clamp((1.0 - _CoCParams.x / away) * _CoCParams.y, -_CoCParams.z, _CoCParams.z);
    picture = vec4(0.5 + 0.5 * size / _CoCParams.z);
#elif STEP == 1
    picture = vec4(texture(source, uv).rgb, abs(circle(uv)));
#elif STEP == 2
    vec4 here = texture(source, uv);
    vec4 sum = vec4(here.rgb, 1.0);
    // Whole pixels are good enough for so many looks, and the next step softens what they leave.
    vec2 last = vec2(textureSize(source, 0)) - 1.0, reach = _CoCParams.z * vec2(_CoCParams.w, 1.0) / pixel;
    int next = 0;
    for (int ring = 1; ring <= 3; ring++)
    {
        float radius = (float(ring) * 7.0 + 1.0) / 22.0;
        for (int point = 0; point < ring * 7; point++)
        {
            vec4 there = texelFetch(source, ivec2(clamp(gl_FragCoord.xy + _BokehKernel[next++].xy * reach, vec2(0.0), last)), 0);
            // What is sharp itself must not run into its surroundings.
            sum += vec4(there.rgb, 1.0) * clamp((there.a - radius) * 10.0 + 1.0, 0.0, 1.0);
        }
    }
    picture = vec4(sum.rgb / sum.a, clamp(max(here.a, sum.a / 43.0), 0.0, 1.0));
#elif STEP == 3
    vec2 h = pixel * 0.5;
    picture = (texture(source, uv - h) + texture(source, uv + h) + texture(source, uv + vec2(h.x, -h.y)) + texture(source, uv + vec2(-h.x, h.y))) * 0.25;
#else
    picture = vec4(texture(source, uv).rgb, smoothstep(0.08, 0.5, abs(circle(uv))));
#endif
}
