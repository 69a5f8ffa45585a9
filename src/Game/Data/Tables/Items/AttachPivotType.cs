/// <summary>Where on the body something is worn or held.</summary>
public enum AttachPivotType
{
    None = -1,
    Head = 0,
    Neck = 1,
    Back = 2,
    Eye = 3,
    Mouth = 4,
    LeftHand = 5,
    RightHand = 6,
    Custom1 = 7,
    Max = 8,
}
