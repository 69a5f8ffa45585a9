namespace Tindra.Content;

/// <summary>
/// The parts that all screens are made of. They come into any file of the content by themselves; a part that the game wants to know is stored on the way:
/// <c>popup._titleTxt = Title("Hello")</c>. See <c>KitPage.cs</c> for all of them at work.
/// </summary>
public static partial class Kit
{
    /// <summary>An object of the interface that carries this component. Without a size it takes the room that is left.</summary>
    public static T Element<T>(T part, params ReadOnlySpan<SceneObject?> children) where T : Component
    {
        var one = new SceneObject(part.GetType().Name);
        Rect.On(one);
        one.Attach(part);
        one.Add(children);
        return part;
    }

    /// <summary>A whole screen. It catches no pointers itself: what lies between its parts belongs to the world.</summary>
    public static SceneObject Screen(Component screen, params ReadOnlySpan<SceneObject?> children)
    {
        if (screen is UIBase { uiOpenType: UI.UIOpenType.Popup, openSoundPrefab: null } popup)
        {
            popup.Sounds("Open", "Close");
        }

        return Element(screen, children).With(new Group()).Filling().Object;
    }

    /// <summary>Darkens what lies behind and keeps pointers from it.</summary>
    public static Image Veil(float strength = 0.3f) => Element(new Image { Sprite = new PlainPaper(Theme.Ink.WithAlpha(strength)) }).Named("Veil").Filling().Apart();

    /// <summary>Keeps pointers from what lies behind and shows nothing.</summary>
    public static TouchArea Cover() => Element(new TouchArea()).Named("Cover").Filling().Apart();

    /// <summary>Side by side. Children without a width share the room that is left.</summary>
    public static LineGroup Row(params ReadOnlySpan<SceneObject?> children) => Row(12, children);

    public static LineGroup Row(float gap, params ReadOnlySpan<SceneObject?> children) =>
        Element(new LineGroup(vertical: false) { Spacing = new Vector2(gap), Align = Align.MiddleCenter }, children).Named("Row").FitHeight();

    /// <summary>Below each other. Children without a width are as wide as the column.</summary>
    public static LineGroup Column(params ReadOnlySpan<SceneObject?> children) => Column(12, children);

    public static LineGroup Column(float gap, params ReadOnlySpan<SceneObject?> children) =>
        Element(new LineGroup(vertical: true) { Spacing = new Vector2(gap), Align = Align.UpperCenter }, children).Named("Column").FitHeight();

    public static GridGroup Grid(int columns, float width, float height, float gap = 12) =>
        Element(new GridGroup { Columns = columns, Cell = new Vector2(width, height), Spacing = new Vector2(gap), Align = Align.UpperCenter }).Named("Grid").FitHeight();

    /// <summary>Takes room. Without a size, all that is left.</summary>
    public static Group Space(float width = 0, float height = 0) => Element(new Group()).Named("Space").Sized(width, height);

    /// <summary>A window onto a column, row or grid that is longer than it. Rows scroll down unless told otherwise.</summary>
    public static ScrollView Scroll(LayoutGroup content, bool sideways = false) => Scroll(new ScrollView(), content, sideways);

    public static T Scroll<T>(T view, LayoutGroup content, bool sideways = false) where T : ScrollView
    {
        var rect = Rect.On(content.Object);
        rect.Anchor(new Vector2(0, sideways ? 0 : 1), new Vector2(sideways ? 0 : 1, 1));
        rect.Pivot = new Vector2(sideways ? 0 : 0.5f, 1);
        rect.SizeDelta = default;
        (rect.FitsWidth, rect.FitsHeight) = (sideways, !sideways);
        (view.Horizontal, view.Vertical, view.Content) = (sideways, !sideways, rect);
        return Element(view, content).Named("Scroll").With(new TouchArea(), new ClipArea { Room = sideways ? new Edges(0, 12) : new Edges(16, 0) });
    }

    /// <summary>A pool for rows or icons that this function makes.</summary>
    public static UIObjectPool Pool(Func<SceneObject> make) => Element(new UIObjectPool { _originObject = Maker.Of(make) }).Named("Pool").Sized(0, 0).Apart();

    /// <summary>A point in the middle of the screen, from which the game counts what it places itself.</summary>
    public static SceneObject Middle() => Element(new Group()).Named("Middle").Object;

    /// <summary>A list that fades into the paper above the page's foot, and below its head as soon as something is hidden there.</summary>
    /// <param name="paper">The sheet of the main menu is plain all over.</param>
    public static Group LongList(ScrollView list, LayoutGroup content, Color? paper = null)
    {
        const float fade = 36;
        var edges = content.Padding;
        content.Padding = new Edges(edges.Left, edges.Top, edges.Right, edges.Bottom + fade / 2);
        var upper = EdgeShade(paper ?? Color.Lerp(Theme.Paper, Theme.PaperShade, 0.1f), above: true, fade);
        upper.Alpha = 0;
        list.Changed.Always(_ => upper.Alpha = Math.Clamp(content.Object.Rect!.AnchoredPosition.Y / fade, 0, 1));
        return Element(new Group(), list.Filling(), upper, EdgeShade(paper ?? Color.Lerp(Theme.Paper, Theme.PaperShade, 0.4f), above: false, fade)).Named("List");
    }
}
