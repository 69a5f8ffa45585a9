namespace Brambleworks;

/// <summary>Small things that every part of the game needs.</summary>
public static partial class Util
{
    /// <summary>Loudness 0 to 1 as the mixer wants it: -80 to 0 dB.</summary>
    public static float GetDecibel(float volume) => 20 * MathF.Log10(Math.Clamp(volume, 0.0001f, 1));

    public static void DeleteCache() => Cache.Clear();

    /// <summary>The first object of that name below the root, children before their neighbors.</summary>
    public static SceneObject? FindRecursive(SceneObject root, string name) => root.FindBelow(name);
}
