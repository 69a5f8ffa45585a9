using Brambleworks;

/// <summary>Swings and bobs around where it rests.</summary>
public class SinWaveMovement : Component
{
    // Degrees.
    internal float maxRotation = 45;
    internal float minRotation = -45;

    /// <summary>World units upwards.</summary>
    internal float height = 1;

    /// <summary>Seconds from one end to the other.</summary>
    internal float cycle = 1;

    private Vector3 _localEuler, _localPosition;

    protected override void OnCreated() => (_localEuler, _localPosition) = (Object.LocalEuler, Object.LocalPosition);

    protected override void OnUpdate()
    {
        var at = (float)(TimeManager.Instance.time / cycle % 2);
        var share = EaseFunctions.easeInOutSine(0, 1, at > 1 ? 2 - at : at);
        Object.LocalEuler = _localEuler + new Vector3(float.Lerp(minRotation, maxRotation, share), 0, 0);
        Object.LocalPosition = _localPosition + new Vector3(0, height * share, 0);
    }
}
