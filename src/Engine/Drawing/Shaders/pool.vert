#version 330
// A pool of lamp light, seen from above.
in vec3 vertexPosition; // the lamp
in vec4 vertexTangent;  // xy: corner, z: reach, w: strength
uniform vec4 area;      // xy: corner, zw: one by the size
out vec2 towards;
out vec2 lamp;

void main()
{
    towards = -vertexTangent.xy;
    lamp = vec2(vertexTangent.w, vertexPosition.y);
    gl_Position = vec4(((vertexPosition.xz + vertexTangent.xy * vertexTangent.z - area.xy) * area.zw) * 2.0 - 1.0, 0.0, 1.0);
}
