namespace Tindra.Engine;

/// <summary>Numbers for the names of animation parameters and states. The same name has the same number in every run.</summary>
public static class AnimatorId
{
    /// <summary>Never -1: that stands for no name.</summary>
    public static int Of(string name)
    {
        var hash = 2166136261u;
        foreach (var letter in name)
        {
            hash = (hash ^ letter) * 16777619u;
        }

        return (int)(hash & int.MaxValue);
    }
}
