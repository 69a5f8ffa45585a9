/*
 * Takes a snapshot of the screen as it is built: the constructor walks the canvases with Collect,
 * ties marks to the doors under them, then turns doors, lists and bodies in the world into Things,
 * each with a point to touch. What lies on top at a point is asked of the game's pointer, so
 * whatever is covered there is left out. Nothing is refreshed later; Newcomer builds another
 * Glance after a touch and asks its IsOther whether anything changed.
 */
using Brambleworks.Actor;
using System.Text;

namespace Tindra.Driver;

/// <summary>The screen as somebody sees it who knows nothing of the game: what can be pressed, how it looks, and what is written there.</summary>
public sealed class Glance
{
    /// <summary>
    /// Shares of width and height, in the order Reach tries them: the middle, then 8% in from each
    /// edge, so a door covered in the middle can still be reached at its rim.
    /// </summary>
    private static readonly Vector2[] Spots = [new(0.5f, 0.5f), new(0.5f, 0.08f), new(0.5f, 0.92f), new(0.08f, 0.5f), new(0.92f, 0.5f)];

    private readonly Host _host;
    /// <summary>
    /// Scratch space that Point overwrites on each call.
    /// </summary>
    private readonly Vector3[] _corners = new Vector3[4];
    private readonly List<SceneObject> _doors = [];
    private readonly List<ScrollView> _lists = [];
    /// <summary>
    /// Door to the name of its mark. It has to be complete before the first Thing is made, since
    /// both the words and LookOf read it.
    /// </summary>
    private readonly Dictionary<SceneObject, string> _marked = [];
    private readonly HashSet<string> _words = [];

    public Glance(Host host)
    {
        _host = host;
        var marks = new List<SceneObject>();
        foreach (var canvas in host.Layout.Canvases)
        {
            Collect(canvas.Object, marks);
        }

        foreach (var mark in marks)
        {
            // Otherwise another screen lies over the mark.
            if (DoorAt(Point(mark, new Vector2(0.5f))) is { } door && door.GetAbove<UIBase>() == mark.GetAbove<UIBase>())
            {
                // With two marks on one door the later one found stays.
                _marked[door] = mark.Name;
            }
        }

        foreach (var door in _doors)
        {
            if (Reach(door) is { } at)
            {
                // The mark's name goes into the words, so a mark that comes or goes makes the door
                // read differently to IsOther and to Newcomer's memory.
                Things.Add(new Thing(NameOf(door), string.Join(" ", _marked.GetValueOrDefault(door), WordsOn(door)), at, LookOf(door)));
            }
        }

        foreach (var list in _lists)
        {
            var at = Point(list.Object, new Vector2(0.5f));
            // The nearest list above whatever is hit must be this one; a list nested inside it, or
            // a screen over it, rules it out.
            if (IsSeen(list.Object) && _host.Pointer.At(at) is { } top && top.GetAbove<ScrollView>() == list)
            {
                // The position stands in for words: pulled from 0.83 to 0.52 it reads 0.8, then
                // 0.5, and so counts as something else.
                Things.Add(new Thing(NameOf(list.Object), $"{list.VerticalPosition:F1}", at, Charm.More));
            }
        }

        AddWorld();
    }

    public List<Thing> Things { get; } = [];

    /// <summary>What can be read, without its numbers.</summary>
    public IReadOnlyCollection<string> Lines => _words;

    /// <summary>Where the tutorial's hand points.</summary>
    public Vector2? Hand { get; } = UIManager.Instance?.tutorialUI?.Meant;

    /// <summary>Something is there now that was not, or is no longer there; or the thing says something else. All other numbers run all the time, and everybody walks about.</summary>
    public bool IsOther(Glance before, Thing thing) =>
        !_words.SetEquals(before._words)
        || !Screen().SetEquals(before.Screen())
        || before.Things.Exists(one => one.Name == thing.Name) && !Things.Exists(one => one.Name == thing.Name && one.Words == thing.Words);

    /// <summary>
    /// "Level 12" becomes "Level", and "3/5" becomes empty, so counters that run do not make the
    /// screen look changed.
    /// </summary>
    internal static string Letters(string text) => string.Concat(text.Where(static sign => char.IsLetter(sign) || sign == ' ')).Trim();

    private static bool IsDoor(SceneObject one)
    {
        foreach (var part in one.Parts)
        {
            // Sliders and the tutorial also take pointer events, but do not count as doors.
            if (part.Enabled && part is IPointerDown or IPointerClick && part is not (Slider or TutorialUI))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Two rows of a list look alike, and are told apart by their place in it. What floats over the world is one of many.</summary>
    private static string NameOf(SceneObject door)
    {
        if (door.GetAbove<WorldPositionFollow>() is { } floating)
        {
            return $"{floating.Object.Parent?.Name}/{floating.Object.Name}/{door.Name}";
        }

        var name = new StringBuilder();
        for (var one = door; one.Parent is { } above; one = above)
        {
            // The root is left out and its child goes without an index: root, Shop, Row at index 2
            // gives "Shop/Row2".
            name.Insert(0, above.Parent is null ? one.Name : $"/{one.Name}{one.SiblingIndex}");
        }

        return name.ToString();
    }

    private static string WordsOn(SceneObject door)
    {
        var texts = door.AllBelow<Label>(withInactive: false);
        return string.Join(", ", texts.Select(static label => label.Text).Where(static text => text.Length > 0).Take(4));
    }

    private static bool IsSeen(SceneObject one)
    {
        // Goes up through the parents, because a faded group or a zero scale anywhere above hides
        // the object too.
        for (var above = one; above is not null; above = above.Parent)
        {
            if (above.Rect?.Group is { Alpha: <= 0.05f } || above.LocalScale.X == 0)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>
    /// People, floating things and chests come and go by themselves, so they are no sign that a
    /// touch worked.
    /// </summary>
    private HashSet<(string, Charm)> Screen() => [.. Things.Where(static one => one.Charm is not (Charm.Alive or Charm.Floating or Charm.Shining)).Select(static one => (one.Name, one.Charm))];

    private void Collect(SceneObject one, List<SceneObject> marks)
    {
        // Returning here cuts off the whole branch, so kids of a hidden object are not looked at.
        if (!one.Active || one.Rect is not { } rect || rect.Group is { Alpha: <= 0.05f })
        {
            return;
        }

        if (one.Get<Label>() is { IsRunning: true } label && Letters(label.Text) is { Length: > 0 } words)
        {
            _words.Add(words);
        }

        // A list counts only while there is more to pull: content over 10 units taller than its
        // frame, and not yet within 0.02 of position zero.
        if (one.Get<ScrollView>() is { Vertical: true, VerticalPosition: > 0.02f, Content: { } content } list && content.Height > rect.Height + 10)
        {
            _lists.Add(list);
        }

        // A mark is not a door itself; the constructor looks up which door lies at its middle.
        if (one.Name is "Badge" or "New" or "Affordable" or "Wanted" && rect.Graphic is { IsRunning: true, Alpha: > 0 })
        {
            marks.Add(one);
        }
        else if (IsDoor(one))
        {
            _doors.Add(one);
        }

        foreach (var kid in one.Kids)
        {
            Collect(kid, marks);
        }
    }

    private Charm LookOf(SceneObject door)
    {
        var face = door.Get<Selectable>() is { CanBeUsed: false } ? Charm.Grey : door.Get<Image>() is { Sprite.Drawing: ButtonPaper paper } image ? ColorOf(paper.Color, image.Color) : Charm.Plain;
        // The order decides: grey beats a mark, a mark beats floating, and floating beats the
        // color.
        return face == Charm.Grey ? face
            : _marked.ContainsKey(door) ? Charm.Marked
            : door.GetAbove<WorldPositionFollow>() is not null ? Charm.Floating
            : face;
    }

    /// <summary>Some buttons are painted in their color, others are tinted.</summary>
    private static Charm ColorOf(Color paper, Color tint)
    {
        // Paper times tint is the color seen. Channels of 0.9, 0.85 and 0.85 lie 0.05 apart, under
        // 0.1, hence grey; sand is told by the paper alone, before any tint.
        float red = paper.R * tint.R, green = paper.G * tint.G, blue = paper.B * tint.B;
        return paper == Theme.Sand ? Charm.Sand : Math.Max(red, Math.Max(green, blue)) - Math.Min(red, Math.Min(green, blue)) < 0.1f ? Charm.Grey : Charm.Lit;
    }

    /// <summary>Where a finger gets it, if anywhere.</summary>
    private Vector2? Reach(SceneObject door)
    {
        if (!IsSeen(door))
        {
            return null;
        }

        foreach (var spot in Spots)
        {
            var at = Point(door, spot);
            // Keeps more than a pixel inside the window, and the door must be the one that would
            // get the touch there, not one nested in it or lying over it.
            if (at.X > 1 && at.Y > 1 && at.X < _host.Device.View.X - 1 && at.Y < _host.Device.View.Y - 1 && DoorAt(at) == door)
            {
                return at;
            }
        }

        return null;
    }

    private SceneObject? DoorAt(Vector2 at)
    {
        // The pointer may hit a label or picture on a button, so the nearest door above it is
        // taken.
        for (var one = _host.Pointer.At(at); one is not null; one = one.Parent)
        {
            if (IsDoor(one))
            {
                return one;
            }
        }

        return null;
    }

    private Vector2 Point(SceneObject one, Vector2 part)
    {
        one.Rect!.WorldCorners(_corners);
        // Corners 0 and 2 lie opposite each other and span the rectangle; part runs from 0 to 1
        // between them.
        var (low, high) = (_corners[0], _corners[2]);
        return new Vector2(low.X + (high.X - low.X) * part.X, low.Y + (high.Y - low.Y) * part.Y);
    }

    /// <summary>People and little chests, where nothing lies over them.</summary>
    private void AddWorld()
    {
        if (Camera.Main is not { } camera)
        {
            return;
        }

        foreach (var body in _host.Contacts.Colliders)
        {
            // The chest tag is asked first; bodies that are neither chest nor actor stay Plain and
            // are skipped below.
            var look = body.Object.Tag == ConstantValue.TAG_TREASUREBOX ? Charm.Shining : body.Object.Get<BaseActor>() is not null ? Charm.Alive : Charm.Plain;
            if (look == Charm.Plain || !body.Object.IsLive)
            {
                continue;
            }

            var place = camera.WorldToScreen(body.Bounds.Center);
            var at = new Vector2(place.X, place.Y);
            // A Z of zero or less is not in front of the camera, though its X and Y could still
            // fall inside the window.
            if (place.Z > 0 && at.X > 0 && at.Y > 0 && at.X < _host.Device.View.X && at.Y < _host.Device.View.Y && _host.Pointer.At(at) is null)
            {
                Things.Add(new Thing(body.Object.Name, "", at, look));
            }
        }
    }
}
