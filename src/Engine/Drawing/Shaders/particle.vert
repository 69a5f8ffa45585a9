#version 330
#include air.glsl
in vec3 vertexPosition; // centre
in vec4 vertexTangent;  // xy: corner, z: size, w: turn
in vec4 vertexColor;
in vec2 vertexTexCoord; // x: shape, y: glow
uniform mat4 viewProjection;
uniform vec3 right;
uniform vec3 up;
uniform vec3 light;
out vec2 corner;
out vec4 hue;
out float shape;

void main()
{
    corner = vertexTangent.xy;
    hue = vec4(soften(vertexColor.rgb * mix(light, vec3(1.1), vertexTexCoord.y)), vertexColor.a);
    shape = vertexTexCoord.x;
    vec2 turned = vec2(cos(vertexTangent.w), sin(vertexTangent.w));
    vec2 place = vec2(corner.x * turned.x - corner.y * turned.y, corner.x * turned.y + corner.y * turned.x) * vertexTangent.z;
    gl_Position = viewProjection * vec4(vertexPosition + right * place.x + up * place.y, 1.0);
}
