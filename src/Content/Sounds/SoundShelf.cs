using System.Reflection;
using Tindra.Content.Places;
using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Music;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Sounds;

/// <summary>All sounds of the game, in the order in which a first start needs them.</summary>
internal static class SoundShelf
{
    public static SoundClip[] Interface { get; } = On(typeof(InterfaceSounds));

    public static SoundClip[] Effects { get; } = [.. Interface, .. On(typeof(StorySounds), typeof(GainSounds), typeof(TravelSounds), typeof(StepSounds), typeof(ToolSounds), typeof(VisitSounds))];

    public static SoundClip[] Places { get; } = [.. PlaceMap.All.Select(static place => place.Sounds).OfType<PlaceSounds>().SelectMany(static sounds => (SoundClip[])[sounds.Always, sounds.Day, sounds.Night]), PlaceSound.Rain, .. On(typeof(Island.PieceSounds))];

    public static SoundClip[] Music { get; } = [SomeoneIsHome.Clip, NothingUrgent.Clip, PlatformThree.Clip, LanternsUp.Clip];

    public static IEnumerable<SoundClip> All => [Music[0], .. Effects, .. Places, .. Music[1..]];

    /// <summary>Changes with every recipe and instrument: the build puts a mark of their files into the assembly.</summary>
    public static string Edition { get; } =
        typeof(SoundShelf).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().FirstOrDefault(static mark => mark.Key == "Sounds")?.Value ?? "";

    private static SoundClip[] On(params Type[] shelves) =>
        [.. shelves.SelectMany(static shelf => shelf.GetFields(BindingFlags.Static | BindingFlags.Public)).Select(static field => field.GetValue(null)).OfType<SoundClip>()];
}
