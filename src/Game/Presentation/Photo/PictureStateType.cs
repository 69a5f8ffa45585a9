/// <summary>What the player does with the camera.</summary>
public enum PictureStateType
{
    Normal = 0,
    filter = 1,
    Save = 2,
    Close = 3,
}
