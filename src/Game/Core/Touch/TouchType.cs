/// <summary>
/// Names the kinds of touch input, numbered from 0 to 5.
/// </summary>
public enum TouchType
{
    Begin = 0,
    Move = 1,
    End = 2,
    ZoomOut = 3,
    ZoomIn = 4,
    DoubleClick = 5,
}
