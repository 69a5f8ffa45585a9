using System.Reflection.Metadata;

[assembly: MetadataUpdateHandler(typeof(Tindra.Engine.LiveReload))]

namespace Tindra.Engine;

/// <summary>Hears when code was changed in the running program, as <c>dotnet watch</c> does. Each run then builds its content anew.</summary>
internal static class LiveReload
{
    private static int _version;

    /// <summary>Grows with each change.</summary>
    public static int Version => Volatile.Read(ref _version);

    internal static void UpdateApplication(Type[]? changed)
    {
        _ = changed;
        Interlocked.Increment(ref _version);
    }
}
