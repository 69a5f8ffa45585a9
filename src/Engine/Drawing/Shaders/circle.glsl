// How unsharp a point is, by its distance: 0 is sharp, less lies before the sharp distance, more behind, up to 1 on both sides.
uniform sampler2D depth;
uniform vec4 _CoCParams; // sharp distance, largest circle, largest radius, height by width
uniform float _BokehShare; // of that radius, for this lens
uniform vec2 clip;

float circle(vec2 at)
{
    float d = texture(depth, at).r * 2.0 - 1.0;
    float away = 2.0 * clip.x * clip.y / (clip.y + clip.x - d * (clip.y - clip.x));
    // Whoever stands at the sharp distance is sharp from nose to tail, and so is the umbrella above.
    bool before = away < _CoCParams.x;
    float beyond = max(abs(away - _CoCParams.x) - (before ? 2.0 : 1.3), 0.0);
    away = _CoCParams.x + (before ? -beyond : beyond);
    // What is next to that is a little less sharp, not suddenly: no body is half mist.
    return clamp((1.0 - _CoCParams.x / away) * _CoCParams.y / (_CoCParams.z * _BokehShare), -1.0, 1.0) * min(beyond / 2.5, 1.0);
}
