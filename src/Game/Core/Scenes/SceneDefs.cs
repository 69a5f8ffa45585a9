/*
 * Turns a kind of scene into the name it is loaded by; MAX and undefined numbers give an empty
 * one.
 */
namespace Scene;

public static class SceneDefs
{
    public static string GetSceneName(ContentsThemaType type) =>
        type is >= ContentsThemaType.Loading and < ContentsThemaType.MAX ? type.ToString() : "";

    public static string GetScenePath(ContentsThemaType type) => type == ContentsThemaType.Game ? "Game" : "";
}
