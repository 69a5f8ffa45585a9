using Brambleworks;

/// <summary>What flies over the close look.</summary>
public enum FlyItemType
{
    HairBall = 0,
    Material = 1,
    Letter = 2,
    Inven = 3,
}

/// <summary>How it flies.</summary>
/// <param name="Duration">Seconds.</param>
/// <param name="Move">Along the way.</param>
/// <param name="StartScale">Of the picture.</param>
/// <param name="EndScale">When it lands.</param>
/// <param name="Scale">Between the two.</param>
/// <param name="EndAlpha">It fades in the second half.</param>
/// <param name="Delay">Seconds before it is seen.</param>
/// <param name="Size">Units that the picture is wide.</param>
public readonly record struct FlightStyle(float Duration, EaseType Move, float StartScale, float EndScale, Ease Scale, float EndAlpha = 0, float Delay = 0, float Size = 60);
