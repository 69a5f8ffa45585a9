/// <summary>Band in which a screen is drawn.</summary>
public enum UIDepthType
{
    Low = 0,
    Middle = 1,
    High = 2,
}
