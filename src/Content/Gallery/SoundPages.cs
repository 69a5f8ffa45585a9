/*
 * Lays out pages of sound clips, each clip as a SoundPicture under a label with its name and
 * length. The four templates differ only in their clips, columns and picture size, and Shelf
 * builds the page from these.
 */
using Tindra.Content.Sounds;

namespace Tindra.Content.Gallery;

/// <summary>All sounds as pictures, for everybody who cannot listen right now.</summary>
internal static class SoundPages
{
    [Template("gallery/sounds/music")]
    private static SceneObject Music() => Shelf(1, 640, 240, SoundShelf.Music);

    [Template("gallery/sounds/effects")]
    private static SceneObject Effects() => Shelf(6, 100, 96, SoundShelf.Effects);

    [Template("gallery/sounds/places")]
    private static SceneObject Places() => Shelf(2, 320, 84, SoundShelf.Places);

    /// <summary>Each instrument plays the lamp call.</summary>
    [Template("gallery/sounds/instruments")]
    private static SceneObject Instruments() => Shelf(3, 208, 150, InstrumentPage.Calls);

    private static SceneObject Shelf(int columns, float width, float height, SoundClip[] clips)
    {
        // The extra 34 in height leaves room for the label above the picture.
        var shelf = Grid(columns, width, height + 34);
        foreach (var clip in clips)
        {
            var picture = Element(new Image { Sprite = new SoundPicture(clip) }).Sized(width, height);
            // Cuts the name after its first slash; without a slash IndexOf gives -1, and the whole
            // name stays.
            shelf.Add(Column(2, Label($"{clip.Name[(clip.Name.IndexOf('/') + 1)..]}  {clip.Seconds:0.#} s"), picture));
        }

        return Screen(new Group(), Page(20, shelf));
    }
}
