namespace Tindra.Engine;

/// <summary>A value that follows another one without ever jumping: it starts softly, arrives softly and never swings over.</summary>
public struct Softly
{
    private float _speed;

    public float Value { get; private set; }

    /// <param name="to">Where it shall go; that may change at any time.</param>
    /// <param name="seconds">After so long most of the way is done.</param>
    /// <param name="elapsed">Seconds since the last step.</param>
    public void Go(float to, float seconds, float elapsed)
    {
        if (Value == to && _speed == 0)
        {
            return;
        }

        var pull = 4 / seconds;
        var (left, fade) = (Value - to, MathF.Exp(-pull * elapsed));
        var push = (_speed + pull * left) * elapsed;
        (Value, _speed) = (to + (left + push) * fade, (_speed - pull * push) * fade);
        if (MathF.Abs(Value - to) < 1e-4f && MathF.Abs(_speed) < 1e-3f)
        {
            (Value, _speed) = (to, 0);
        }
    }
}
