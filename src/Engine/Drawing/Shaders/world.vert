#version 330
#include place.glsl
#include air.glsl
in vec3 vertexPosition;
in vec4 vertexTexCoord; // x: sway in the wind, y: glow, z: how the surface flows, w: bone
in vec3 vertexNormal;
in vec4 vertexColor;

uniform mat4 viewProjection;
uniform mat4 sunProjection;
uniform float rain;
uniform vec2 wind;
uniform float time;
uniform vec3 eye;
uniform vec2 haze;      // where it begins and ends
uniform vec4 fog;       // rgb: tint of the air, a: how much
uniform int body;       // 1: parts are the bones of one body, 0: each part is a thing of its own
uniform vec4 looks[32]; // rgb: tint, a: how far the lamps of this thing are on

out vec3 place;
out vec3 normal;
out vec3 hue;
out vec2 shine;         // x: glow, y: lamps; below 0 the surface is water
out vec4 air;           // rgb: what is behind on the screen, a: how much of it covers this point
#if SHADOW_TAPS > 0
out vec3 sunPlace;
#endif
#ifdef FADES
uniform float gone;      // 0 whole, 1 dissolved
uniform vec4 things[64]; // the same for each thing of a large mesh, four at a time
flat out float away;
#endif

void main()
{
    int part = body == 1 ? int(vertexTexCoord.w) : gl_InstanceID;
    place = placed(vec4(vertexPosition, 1.0), part);
    float sway = vertexTexCoord.x * (4.0 / 255.0);
    place.xz += sway * (0.05 * vec2(sin(time * 1.3 + place.x * 0.5 + place.z * 0.35), sin(time * 0.9 + place.z * 0.5)) + 0.03 * wind);
#ifdef WATER
    // Puddles come out of the ground when it rains.
    place.y -= vertexTexCoord.z > 2.5 ? 0.25 * (1.0 - rain) : 0.0;
#endif
    normal = placed(vec4(vertexNormal, 0.0), part);
    vec4 look = looks[body == 1 ? 0 : part];
    hue = vertexColor.rgb * look.rgb;
    shine = vertexTexCoord.z > 0.0 ? vec2(-vertexTexCoord.z) : vec2(vertexTexCoord.y / 127.0, look.a);
#if SHADOW_TAPS > 0
    // Looked up a little above the surface, or round things would shade themselves in stripes.
    sunPlace = (sunProjection * vec4(place + normalize(normal) * 0.1, 1.0)).xyz * 0.5 + 0.5;
#endif
    gl_Position = viewProjection * vec4(place, 1.0);
#ifdef FADES
    int thing = int(vertexColor.a * 255.0 + 0.5);
    away = max(gone, things[thing / 4][thing % 4]);
#endif
    float far = smoothstep(haze.x, haze.y, distance(eye, place)) * 0.6;
    float deep = smoothstep(-4.4, -16.0, place.y) * 0.9;
    vec2 pixel = (clamp(gl_Position.xy / max(gl_Position.w, 0.01), -1.0, 1.0) * 0.5 + 0.5) * pictureSize;
    air = vec4(mix(backdrop(pixel), fog.rgb, fog.a), max(far, deep));
}
