using System.Diagnostics.CodeAnalysis;

namespace Tindra.Engine;

/// <summary>The one test for everything that may have been destroyed since it was stored.</summary>
public static class Life
{
    /// <summary>False for null and for destroyed ones.</summary>
    public static bool Alive([NotNullWhen(true)] this SceneObject? one) => one is { Dead: false };

    /// <inheritdoc cref="Alive(SceneObject?)"/>
    public static bool Alive([NotNullWhen(true)] this Component? one) => one is { Dead: false };

    /// <summary>For interfaces that components implement.</summary>
    public static bool AliveAny([NotNullWhen(true)] object? one) => one switch
    {
        null => false,
        Component part => part.Alive(),
        SceneObject node => node.Alive(),
        _ => true,
    };

    /// <summary>Composes trees: the component comes back, so that a field can be filled on the way.</summary>
    public static T Add<T>(this T part, params ReadOnlySpan<SceneObject?> children) where T : Component
    {
        part.Object.Add(children);
        return part;
    }

    /// <summary>Removes an object at the end of the frame. Null and destroyed ones are no mistake.</summary>
    public static void Destroy(this SceneObject? one)
    {
        if (one.Alive())
        {
            Host.Current.Stage.RemoveLater(one);
        }
    }

    public static void DestroyNow(this SceneObject? one)
    {
        if (one.Alive())
        {
            (one.Stage ?? Host.Current.Stage).Remove(one);
        }
    }

    /// <summary>Removes the part alone; the object stays.</summary>
    public static void Remove(this Component? part)
    {
        if (part.Alive())
        {
            (part.Object.Stage ?? Host.Current.Stage).Remove(part);
        }
    }
}
