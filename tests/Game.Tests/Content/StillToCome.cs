namespace Tindra.Tests;

/// <summary>Templates and pictures that the tables and the code name already, by the feature that will bring them. A feature goes off the list when all of it is there.</summary>
internal static class StillToCome
{
    /// <summary>Paths, or how several of them begin. The blank lines let two people take a feature off at the same time.</summary>
    public static readonly (string Feature, string[] Paths)[] All = [];
}
