namespace Tindra.Driver;

/// <summary>How something looks that can be pressed. The later, the more inviting.</summary>
public enum Charm
{
    /// <summary>It waits for something.</summary>
    Grey,

    /// <summary>It leads away.</summary>
    Sand,

    /// <summary>A list that goes on below.</summary>
    More,

    /// <summary>Paper, a picture, a row.</summary>
    Plain,

    /// <summary>Somebody in the world.</summary>
    Alive,

    /// <summary>It floats over the world, until it is touched.</summary>
    Floating,

    /// <summary>A colored button.</summary>
    Lit,

    /// <summary>A mark is on it, whatever its own color.</summary>
    Marked,

    /// <summary>A little chest in the grass.</summary>
    Shining,
}

/// <summary>Something that can be pressed, as it is seen.</summary>
/// <param name="Name">By which it is known again.</param>
/// <param name="Words">That are read on it.</param>
/// <param name="At">Where a finger reaches it, in pixels of the window.</param>
/// <param name="Charm">How it looks.</param>
public readonly record struct Thing(string Name, string Words, Vector2 At, Charm Charm);
