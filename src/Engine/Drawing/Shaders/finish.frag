#version 330
// The last pass: lens blur above and below (a small world looks small), bloom, gentle contrast, warm vignette.
in vec2 uv;
uniform sampler2D scene;
uniform sampler2D soft;
uniform sampler2D glow;
uniform vec2 pixel;
uniform float smoothEdges; // 1: soften jagged edges here, 0: the scene was drawn larger and needs only shrinking
uniform float dotted;      // 1: something is half gone, every other point of it
uniform float focus;       // height of the sharp band in the picture
uniform float lensBlur;
uniform float veil;        // 1: a soft backdrop for a menu
uniform float bloom;
uniform vec3 vignette;
uniform float rain;
uniform float time;
uniform float curve;       // how much the soft contrast curve bends
uniform vec4 adjust;       // x: contrast, y: saturation, z: grain
uniform vec2 grains;       // across and down
uniform vec3 tint;
uniform vec3 drops;        // on the lens: size, speed, distortion
out vec4 picture;
#ifdef DEPTH
uniform sampler2D unsharp; // the scene as the lens blurs it
uniform float unsharpness; // how much of it there is by now
#include circle.glsl
#else
uniform sampler2D depth;
#endif

float brightness(vec3 c) { return dot(c, vec3(0.3, 0.59, 0.11)); }

vec3 sharp(vec2 at)
{
    // Four looks between the pixels: their mean when the scene is larger than the window, else only where they differ.
    vec2 h = pixel * (smoothEdges > 0.5 ? 0.5 : 0.25);
    vec3 a = texture(scene, at - h).rgb, b = texture(scene, at + vec2(h.x, -h.y)).rgb;
    vec3 c = texture(scene, at + vec2(-h.x, h.y)).rgb, d = texture(scene, at + h).rgb;
    vec3 mean = (a + b + c + d) * 0.25, middle = texture(scene, at).rgb;
    // Dots differ from what is around them, which is the same on all sides.
    float dots = dotted * smoothstep(0.0, 0.03, abs(brightness(middle - mean)) - 0.5 * (abs(brightness(a - d)) + abs(brightness(b - c))));
    middle = mix(middle, mean, dots);
#ifdef SMOOTH
    float ad = brightness(a - d), bc = brightness(b - c), edge = abs(ad) + abs(bc);
    // Along the edge, across the steps.
    vec2 along = normalize(vec2(bc - ad, ad + bc) + 1e-5) * pixel;
    vec3 run = (texture(scene, at + along * 0.6).rgb + texture(scene, at - along * 0.6).rgb + texture(scene, at + along * 1.5).rgb + texture(scene, at - along * 1.5).rgb) * 0.25;
    return mix(middle, mix(mean, run, 0.6), smoothstep(0.03, 0.12, edge));
#else
    float edge = (abs(brightness(a - d)) + abs(brightness(b - c))) + 1.0 - smoothEdges;
    return mix(middle, mean, smoothstep(0.03, 0.16, edge));
#endif
}

float random(vec2 cell) { return fract(sin(dot(cell, vec2(12.9898, 78.233))) * 43758.5453); }

#ifdef RAIN
// Three sheets of falling strokes, the nearer ones longer and faster.
float strokes()
{
    float sum = 0.0;
    for (float sheet = 0.0; sheet < 3.0; sheet++)
    {
        float size = 1.0 + sheet * 0.7;
        vec2 p = vec2(uv.x - uv.y * 0.09, uv.y) * vec2(34.0, 5.0) * size;
        p.y += time * (7.0 - sheet) + random(vec2(floor(p.x), sheet)) * 17.0;
        float drop = random(floor(p) + sheet);
        float across = abs(fract(p.x) - 0.5 - (drop - 0.5) * 0.6), along = fract(p.y);
        sum += step(0.5, drop) * smoothstep(0.075, 0.0, across) * smoothstep(0.0, 0.06, along) * smoothstep(0.30, 0.08, along) / size;
    }
    return sum;
}
#endif

#ifdef DROPS
// Drops run down the glass in columns and bend what is behind them.
vec2 bent(vec2 at)
{
    vec2 grid = vec2(9.0, 7.0) / max(drops.x, 0.1);
    float column = floor(at.x * grid.x);
    vec2 cell = vec2(at.x * grid.x, at.y * grid.y + time * drops.y * (1.0 + random(vec2(column, 2.0))) * 3.0 + random(vec2(column, 5.0)) * 9.0);
    vec2 from = fract(cell) - vec2(0.3 + 0.4 * random(floor(cell)), 0.5);
    float drop = smoothstep(0.24, 0.0, length(from * vec2(1.0, 0.75))) * step(0.45, random(floor(cell) + 3.0));
    return at - from * drop * (0.22 + 0.2 * drops.z);
}
#endif

void main()
{
#ifdef DROPS
    vec2 at = bent(uv);
#else
    vec2 at = uv;
#endif
    vec3 c = sharp(at);
#ifdef CUT_OUT
    vec2 h = pixel * 0.25;
    float there = 0.25 * (step(texture(depth, uv - h).r, 0.99999) + step(texture(depth, uv + h).r, 0.99999)
        + step(texture(depth, uv + vec2(h.x, -h.y)).r, 0.99999) + step(texture(depth, uv + vec2(-h.x, h.y)).r, 0.99999));
    // The clear part of an edge has darkened it.
    c /= max(there, 0.25);
#endif
#ifdef SOFT
    float blur = smoothstep(0.34, 0.66, abs(uv.y - focus)) * lensBlur;
    c = mix(c, texture(soft, at).rgb, blur);
#endif
#ifdef DEPTH
    vec4 blurred = texture(unsharp, at);
    c = mix(c, blurred.rgb, max(smoothstep(0.08, 0.5, abs(circle(at))), blurred.a) * unsharpness);
#endif
    vec4 halo = texture(glow, at);
    c = mix(c, halo.rgb, veil);
    c += halo.rgb * halo.a * bloom;
#ifdef RAIN
    c = mix(c, vec3(0.93, 0.97, 1.0), strokes() * rain);
#endif
    c = mix(c, c * c * (3.0 - 2.0 * c), curve);
    c = mix(vec3(brightness(c)), c, 1.09 * adjust.y);
    c = ((c - 0.5) * adjust.x + 0.5) * tint;
#ifdef GRAIN
    c += (random(floor(uv * grains) / grains + fract(time)) - 0.5) * adjust.z * 0.22;
#endif
    c = mix(c, c * vignette, smoothstep(0.42, 0.95, distance(uv, vec2(0.5))));
#ifdef CUT_OUT
    picture = vec4(clamp(c, 0.0, 1.0) * there, there);
#else
    picture = vec4(c, 1.0);
#endif
}
