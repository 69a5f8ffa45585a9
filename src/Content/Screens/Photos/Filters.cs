/*
 * Builds the filter panel of the camera: a row of four round filter buttons, and above it a bar
 * with a slider for the strength. Build fills panel.filterBase through Filter and then makes the
 * row from that same array, so its order is the order on screen. Control gives the panel its
 * slider, icon and value, and starts hidden, as does the whole panel. Hint, shutter and glass come
 * from PictureScreen, which also calls Build.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Photos;

/// <summary>What the lens can do, side by side above the shutter, and above them how much of it.</summary>
internal static class Filters
{
    private const float Size = 88, Wide = 150;

    public static PictureUI_Filter Build(PictureUI screen)
    {
        var panel = screen.pictureUI_Filter = new PictureUI_Filter();
        panel.filterBase =
        [
            Filter(new PictureFilter_DepthOfField { fillUse = true }, Lenses.Soft, "local_picture_filter_blur"),
            Filter(new PictureFilter_LineRender(), Lenses.Drawn, "local_picture_filter_line"),
            Filter(new PictureFilter_FilmGrain(), Lenses.Grain, "local_picture_filter_grain"),
            Filter(new PictureFilter_ColorAdjustments(), Things.Sun, "local_picture_filter_color"),
        ];
        // The width is 4 * (150 + 8) = 632. The 4 is written out and does not follow the array, so
        // it must change along with the number of filters. The shutter reaches up to 92 + 56 =
        // 148, which leaves 16 units below this row.
        var row = Row(8, [.. panel.filterBase.Select(static filter => filter.Object)]).Sized(4 * (Wide + 8), 126).Pinned(Align.LowerCenter, 0, 164);
        row.Align = Align.UpperCenter;
        return Element(
            panel,
            PictureScreen.Hint("local_picture_hint_filter", PictureStateType.filter),
            Control(panel),
            row,
            PictureScreen.Shutter(),
            Shortcut(Icon(Signs.Back), panel.OnClickBtnClose, Theme.Sand).Named("Done").InRow(1)).Named("FilterPanel").Filling().Hidden();
    }

    /// <summary>
    /// The type parameter keeps each filter's own class, which also gives the element its name. The
    /// filter comes in already made, since fillUse has to be set before the faces are built.
    /// </summary>
    private static T Filter<T>(T filter, Sprite icon, string name) where T : PictureFilterBase
    {
        var off = Element(new Image { Sprite = PictureScreen.GlassPaper(Size / 2) }).Filling().Untouched();
        var on = Element(new Image { Sprite = new CardPaper(Color.White, Size / 2, 2) }).Filling().Untouched().Hidden();
        filter.filterIcon = Icon(icon, 56);
        var face = Element(new Group(), off, on, filter.filterIcon).Sized(Size, Size);
        // Only the blur sets fillUse, so the other filters get no filterFill here. The ring is a
        // child of the bright face and therefore shows only while that face does.
        if (filter.fillUse)
        {
            filter.filterFill = Element(new Image { Sprite = new LinePaper(Theme.New, Size / 2, 6, Stitched: false), Kind = ImageKind.FilledRound }).Filling().Untouched();
            on.Add(filter.filterFill);
        }

        (filter.onObj, filter.offObj) = (on.Object, off.Object);
        // FitsHeight is off, so the box stays 26 high. Long words may shrink, but not below size
        // 12.
        var words = WorldText(name, 18).Sized(Wide, 26);
        (words.MinSize, words.Rect.FitsHeight) = (12, false);
        var button = new ButtonEX(filter.OnClickBtnFilter);
        Element(new TouchArea(), face, words).Named(typeof(T).Name).Sized(Wide, 126).With(
            new LineGroup(vertical: true) { Spacing = new Vector2(6), Align = Align.UpperCenter }, filter, button, new UIButtonScale());
        button.Sounds("Switch");
        return filter;
    }

    private static Image Control(PictureUI_Filter panel)
    {
        panel.controlIcon = Icon((Sprite?)null, 40);
        panel.controlSlider = SlideBar(width: 330, color: Theme.New);
        panel.controlValueText = WorldText("", 22).Sized(48, 0);
        // The row of filters ends at 164 + 126 = 290, so 306 leaves 16 units between. The width of
        // 0 is replaced by FitWidth.
        var control = Element(new Image { Sprite = PictureScreen.GlassPaper(32) },
            panel.controlIcon, panel.controlSlider, panel.controlValueText, IconButton(Icon(Lenses.Usual), panel.OnClickBtnFilterResetByControlValue, 44).Named("Usual"))
            .Named("Control").Sized(0, 64).FitWidth().Pinned(Align.LowerCenter, 0, 306).Hidden();
        panel.controlObj = control.Object;
        return control.With(new LineGroup(vertical: false) { Padding = new Edges(20, 0, 14, 0), Spacing = new Vector2(12), Align = Align.MiddleCenter });
    }
}
