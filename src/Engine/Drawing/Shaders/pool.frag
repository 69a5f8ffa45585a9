#version 330
in vec2 towards;
in vec2 lamp;
out vec4 pool;

void main()
{
    float near = max(1.0 - dot(towards, towards), 0.0);
    float light = near * near * lamp.x;
    pool = vec4(light, towards * light * 2.0, light * lamp.y);
}
