/*
 * Builds the scene called Empty: one object that carries its EmptyScene.
 */
using Scene;

namespace Tindra.Content.Scenes;

internal static class EmptyRoom
{
    [SceneFunction("Empty")]
    private static SceneObject[] Build() => [new("Empty", new EmptyScene { mType = ContentsThemaType.Empty })];
}
