namespace Tindra.Content;

public static partial class Kit
{
    /// <summary>
    /// What is chosen on the page above, at the page's foot: 104 high, and up to 340. The way back rises above it. It comes with the motion "Open" and goes with "Close".
    /// </summary>
    public static Image Sheet(float height, params ReadOnlySpan<SceneObject?> parts)
    {
        var sheet = Element(new Image { Sprite = new PanelPaper(34) }, parts).Named("Sheet").InColumn();
        var rect = sheet.Rect;
        var (low, high) = (rect.OffsetMin, rect.OffsetMax);
        rect.Anchor(rect.AnchorMin with { Y = 0 }, rect.AnchorMax with { Y = 0 });
        rect.Pivot = new Vector2(0.5f, 0);
        (rect.OffsetMin, rect.OffsetMax) = (new Vector2(low.X + 10, 8), new Vector2(high.X - 10, 8 + height));
        return sheet.With(
            new Lamplight(),
            new LineGroup(vertical: false) { Padding = new Edges(18, 13), Spacing = new Vector2(14), Align = Align.MiddleLeft },
            new TweenPart("Open", TweenKind.Move) { From = (0, -height - 40), Duration = 0.2, Ease = Ease.OutCubic },
            new TweenPart("Close", TweenKind.Move) { To = (0, -height - 40), Duration = 0.2, Ease = Ease.InCubic });
    }

    /// <summary>Plain paper below a sheet, with which it comes and goes: the list ends above the raised way back, too.</summary>
    /// <param name="height">Up to the end of the list.</param>
    public static Image SheetRoom(float height)
    {
        var paper = Color.Lerp(Theme.Paper, Theme.PaperShade, 0.45f);
        var room = Element(new Image { Sprite = new PlainPaper(paper) }, EdgeShade(paper, above: false, 46).At(0, height)).Named("Room").InColumn();
        var (left, right) = (room.Rect.OffsetMin.X, room.Rect.OffsetMax.X);
        room.Rect.Anchor(room.Rect.AnchorMin with { Y = 0 }, room.Rect.AnchorMax with { Y = 0 });
        (room.Rect.OffsetMin, room.Rect.OffsetMax) = (new Vector2(left, 0), new Vector2(right, height));
        return room.With(
            new Lamplight(),
            new TweenPart("Open", TweenKind.Move) { From = (0, -height), Duration = 0.2, Ease = Ease.OutCubic },
            new TweenPart("Close", TweenKind.Move) { To = (0, -height), Duration = 0.2, Ease = Ease.InCubic });
    }

    /// <summary>The picture at the left end of a sheet.</summary>
    public static Image SheetPicture(Image picture) => Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 17) }, picture.Sized(64, 64)).Sized(76, 76).Named("Picture").Untouched();

    /// <summary>A small round way that leads on from a sheet: to the bench, the shop, a visit.</summary>
    public static ButtonEX Way(Sprite icon, Action click, Color? color = null) => Way(Icon(icon, 38), click, color);

    /// <inheritdoc cref="Way(Sprite, Action, Color?)"/>
    public static ButtonEX Way(Image icon, Action click, Color? color = null) =>
        Face(new ButtonEX(click), color ?? Theme.Sand, 60, 62).Add(Plain(Color.White.WithAlpha(0.35f), 46, 46).At(0, 2.5f), icon.At(0, 2.5f));

    /// <summary>Parts side by side, from the left.</summary>
    public static LineGroup LeftRow(float gap, params ReadOnlySpan<SceneObject?> parts)
    {
        var row = Row(gap, parts);
        row.Align = Align.MiddleLeft;
        return row;
    }
}
