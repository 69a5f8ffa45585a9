// Where things stand. One draw call shows up to 32 equal things, or one body of up to 32 rigid parts.
// Each part is three rows: a dot product with a point gives one coordinate each.
uniform vec4 parts[96];

vec3 placed(vec4 point, int part)
{
    return vec3(dot(parts[part * 3], point), dot(parts[part * 3 + 1], point), dot(parts[part * 3 + 2], point));
}
