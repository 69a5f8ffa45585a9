/*
 * Composes the sounds of some pieces in code and ties them to those pieces by name. A piece's
 * entry points to a clip here; All makes a sound template for each piece that has one, and Around
 * makes the area that calls for it. Pieces attaches that area while building the piece. Both sides
 * take the template's name from the same helper, so they agree.
 */
using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Places;
using static Tindra.Content.Sounds.Heard;

namespace Tindra.Content.Island;

/// <summary>Pieces that are heard when one looks at them.</summary>
internal static class PieceSounds
{
    // Units from a piece.
    private const float Reach = 9, Near = 2;
    private static readonly Sung Bow = Sung.Cello with { Opens = 0.05, Closes = 0.1, Tremble = 0.005f, Body = 480, Gain = 0.3f };

    /// <summary>A tune for nobody in particular: two long strokes, three quick ones, as the bow goes.</summary>
    public static readonly SoundClip Fiddle = PlaceSound.Of("piece/fiddle", 35.2, static hand =>
    {
        string[] tunes = ["F4 A4 C5 A4 G4", "G4 A#4 D5 C5 A4", "A4 C5 F5 D5 C5", "A#4 A4 G4 A4 F4"];
        // Seconds in a bar. The Fiddler's clip in StrawPieces lasts as long, so change both
        // together; eight bars fill the 35.2 seconds of the clip.
        const double stroke = 4.4;
        // After bar 3 the step is two, so bars 0, 1, 2, 3, 5, 6 and 7 play and bar 4 is a rest.
        // The second round thus begins with the second tune.
        for (var bar = 0; bar < 8; bar += bar % 4 == 3 ? 2 : 1)
        {
            var notes = tunes[bar % 4].Split(' ');
            for (var i = 0; i < notes.Length; i++)
            {
                // Starts and lengths are shares of a bar. The notes begin at 0, 0.24, 0.5, 0.64
                // and 0.78; the last is held for 0.2 and ends at 0.98, just before the next bar.
                var (at, held) = i < 2 ? (i * 0.24, 0.22) : (0.5 + (i - 2) * 0.14, i == 4 ? 0.2 : 0.12);
                hand.Play(Bow, (bar + at) * stroke, notes[i], hand.Between(0.45f, 0.6f), held * stroke);
            }
        }
    });

    public static readonly SoundClip Fountain = PlaceSound.Of("piece/fountain", 15, static hand => hand.Brook(800, 0.3f));

    public static readonly SoundClip Stove = PlaceSound.Of("piece/stove", 17, static hand => hand.Fire(0.3f));

    /// <summary>The wind plays, and takes its time.</summary>
    public static readonly SoundClip WindOrgan = PlaceSound.Of("piece/wind-organ", 30, static hand => hand.Now(4, (at, side) =>
    {
        // One of two chords, spread out: each note waits 0.2 to 0.7 after the one before, so the
        // third comes 0.4 to 1.4 after the first.
        foreach (var note in hand.Share < 0.5f ? new[] { "F3", "C4", "G4" } : ["C4", "F4", "A4"])
        {
            hand.Play(Sung.Flute with { Gain = 0.14f, Opens = 0.4, Closes = 0.9 }, at, note, 0.4f, hand.Between(1, 2), side * 0.4f);
            at += hand.Between(0.2f, 0.7f);
        }
    }));

    /// <summary>Around a piece, wherever it is carried.</summary>
    public static AmbientSoundArea Around(Piece piece) => new() { commonEvents = [Own(Name(piece))], range = Reach, maxVolumeRange = Near };

    [Templates(Folder)]
    private static IEnumerable<(string, Func<SceneObject>)> All() =>
        Pieces.All.Where(static piece => piece.Sound is not null).Select<Piece, (string, Func<SceneObject>)>(static piece => (Name(piece), () => Always(piece.Sound!, MixerGroupType.Ambient, 0.8f, fade: 1)));

    private static string Name(Piece piece) => $"Piece_{piece.Name}";
}
