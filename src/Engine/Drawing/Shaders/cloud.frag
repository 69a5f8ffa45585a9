#version 330
#include air.glsl
in vec2 corner;
in float radius;
in float distanceAway;
in float density;
in float seed;
in vec2 air;           // how far haze hides it, and how deep its middle lies

uniform sampler2D depthMap;
uniform sampler2D lumps;
uniform vec3 sun;      // as seen from the camera: right, up, towards the eye
uniform vec3 cloudLight;
uniform vec3 cloudShade;
uniform vec2 clip; // near and far plane
out vec4 picture;

void main()
{
    float round = 1.0 - dot(corner, corner);
    if (round <= 0.0) discard;

    // Lumps eat into the outline and bend the light, so that a round puff looks like cotton.
    vec3 lump = texture(lumps, corner * radius * 0.08 + seed).rgb;
    float body = round - (1.0 - lump.r) * 0.62;
    if (body <= 0.0) discard;
    float thickness = sqrt(body);

    float depth = texture(depthMap, gl_FragCoord.xy / pictureSize).r * 2.0 - 1.0;
    float scene = 2.0 * clip.x * clip.y / (clip.y + clip.x - depth * (clip.y - clip.x));
    // Where a puff touches the land it thins out instead of being cut.
    float free = clamp((scene - distanceAway + thickness * radius * 0.7) / (radius * 0.9), 0.0, 1.0);

    vec2 slope = corner - (lump.gb - 0.5) * 1.5;
    float lit = smoothstep(-0.45, 0.9, dot(normalize(vec3(slope, thickness + 0.15)), sun)) * 0.7 + 0.3 * smoothstep(-0.9, 0.7, corner.y);
    vec3 c = mix(cloudShade, cloudLight, lit);
    float deep = smoothstep(-7.0, -20.0, air.y + corner.y * radius);
    float alpha = smoothstep(0.0, 0.55, thickness) * free * density;
    picture = vec4(mix(c, backdrop(gl_FragCoord.xy), max(air.x, deep)) * alpha, alpha);
}
