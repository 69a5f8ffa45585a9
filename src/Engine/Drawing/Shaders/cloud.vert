#version 330
// A puff is a square that always faces the camera; the fragment shader makes it round.
in vec3 vertexPosition; // centre of the puff
in vec4 vertexTangent;  // xy: corner, z: radius, w: how dense
uniform mat4 viewProjection;
uniform vec3 right;
uniform vec3 up;
uniform vec3 forward;
uniform vec3 eye;
uniform float time;
uniform vec2 haze;

out vec2 corner;
out float radius;
out float distanceAway;
out float density;
out float seed;
out vec2 air;

void main()
{
    corner = vertexTangent.xy;
    radius = vertexTangent.z;
    density = vertexTangent.w;
    // Clouds breathe: each puff drifts a little, in its own time.
    vec3 centre = vertexPosition + vec3(sin(time * 0.21 + vertexPosition.z * 0.5), 0.4 * sin(time * 0.33 + vertexPosition.x * 0.5), 0.0) * 0.24;
    seed = fract(vertexPosition.x * 0.185 + vertexPosition.z * 0.305);
    distanceAway = dot(centre - eye, forward);
    air = vec2(smoothstep(haze.x, haze.y, distanceAway) * 0.7, centre.y);
    vec3 place = centre + (right * corner.x + up * corner.y) * radius;
    gl_Position = viewProjection * vec4(place, 1.0);
    // Only what the land hides even from the nearest point of the ball needs no drawing.
    vec4 nearest = viewProjection * vec4(place - forward * radius * 0.75, 1.0);
    gl_Position.z = nearest.w > 0.0 ? nearest.z / nearest.w * gl_Position.w : -gl_Position.w;
}
