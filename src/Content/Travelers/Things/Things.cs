using System.Collections.Concurrent;
using Tindra.Content.Models;

namespace Tindra.Content.Travelers;

/// <summary>Meshes of what travelers wear and hold, each made once.</summary>
internal static class Things
{
    private static readonly ConcurrentDictionary<string, Mesh> Meshes = new();

    public static Mesh Mesh(string name, Worn thing) => Meshes.GetOrAdd(name, static (_, thing) => PlaceBuilder.Prop(thing.Build), thing);
}
