#version 330
// Thin lines where depth or colour changes at once.
in vec2 uv;
uniform sampler2D scene;
uniform sampler2D depth;
uniform vec2 pixel;
uniform vec2 clip;
uniform vec4 line;
out vec4 picture;

float away(vec2 at)
{
    float d = texture(depth, at).r * 2.0 - 1.0;
    return 2.0 * clip.x * clip.y / (clip.y + clip.x - d * (clip.y - clip.x));
}

void main()
{
    vec4 c = texture(scene, uv);
    vec2 h = pixel;
    float here = away(uv);
    float bend = abs(away(uv + vec2(h.x, 0.0)) + away(uv - vec2(h.x, 0.0)) - 2.0 * here) + abs(away(uv + vec2(0.0, h.y)) + away(uv - vec2(0.0, h.y)) - 2.0 * here);
    vec3 change = abs(texture(scene, uv + h).rgb - texture(scene, uv - h).rgb) + abs(texture(scene, uv + vec2(h.x, -h.y)).rgb - texture(scene, uv - vec2(h.x, -h.y)).rgb);
    float differs = change.r + change.g + change.b;
    // What fades away, as falling water does, ends without a line.
    float edge = max(smoothstep(0.006, 0.03, bend / here) * smoothstep(0.05, 0.13, differs), smoothstep(0.45, 1.0, differs));
    picture = vec4(mix(c.rgb, line.rgb, edge * line.a * 0.8), c.a);
}
