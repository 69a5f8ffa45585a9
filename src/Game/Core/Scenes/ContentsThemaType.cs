namespace Scene;

/// <summary>The scenes that come and go beside the start scene. A scene is loaded by the name of its kind.</summary>
public enum ContentsThemaType
{
    Loading = 0,
    Game = 1,
    Empty = 2,
    MAX = 3,
}
