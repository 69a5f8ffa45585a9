#version 330
#include place.glsl
in vec3 vertexPosition;
in vec4 vertexTexCoord;
uniform mat4 viewProjection;
uniform int body;

void main()
{
    gl_Position = viewProjection * vec4(placed(vec4(vertexPosition, 1.0), body == 1 ? int(vertexTexCoord.w) : gl_InstanceID), 1.0);
}
