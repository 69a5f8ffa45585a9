#version 330
#include place.glsl
in vec3 vertexPosition;
in vec4 vertexTexCoord; // x: sway in the wind, y: glow, z: how the surface flows, w: bone
in vec3 vertexNormal;
in vec4 vertexColor;

uniform mat4 viewProjection;
uniform mat4 sunProjection;
uniform vec2 wind;
uniform float time;
uniform int body;       // 1: parts are the bones of one body, 0: each part is a thing of its own
uniform vec4 looks[32]; // rgb: tint, a: how far the lamps of this thing are on

out vec3 place;
out vec3 normal;
out vec3 hue;
out vec2 shine;         // x: glow, y: lamps; below 0 the surface is water
out vec3 sunPlace;

void main()
{
    int part = body == 1 ? int(vertexTexCoord.w) : gl_InstanceID;
    place = placed(vec4(vertexPosition, 1.0), part);
    float sway = vertexTexCoord.x * (4.0 / 255.0);
    place.xz += sway * (0.05 * vec2(sin(time * 1.3 + place.x * 0.5 + place.z * 0.35), sin(time * 0.9 + place.z * 0.5)) + 0.03 * wind);
    normal = placed(vec4(vertexNormal, 0.0), part);
    vec4 look = looks[body == 1 ? 0 : part];
    hue = vertexColor.rgb * look.rgb;
    shine = vertexTexCoord.z > 0.0 ? vec2(-vertexTexCoord.z) : vec2(vertexTexCoord.y / 127.0, look.a);
    // Looked up a little above the surface, or round things would shade themselves in stripes.
    sunPlace = (sunProjection * vec4(place + normalize(normal) * 0.1, 1.0)).xyz * 0.5 + 0.5;
    gl_Position = viewProjection * vec4(place, 1.0);
}
