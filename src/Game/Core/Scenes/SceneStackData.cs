/*
 * Pairs a scene's kind, for coming back, with the name it is unloaded by.
 */
namespace Scene;

public sealed record SceneStackData(ContentsThemaType type, string name);
