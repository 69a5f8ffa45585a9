/*
 * Builds the icon that the close look's pool hands out for things in flight, with a hidden amount
 * beside it and one style for each kind of thing.
 */
namespace Tindra.Content.Screens.Friends;

/// <summary>Gifts, letters and fluff on their way over the close look.</summary>
internal static class FlyingThings
{
    public static MaterialFlyIcon Icon()
    {
        var amount = WorldText("", 22);
        var icon = new MaterialFlyIcon { aniIcon = Kit.Icon((Sprite?)null, 60), canvasGroup = new Group(), amountText = amount };
        // Each style is a copy of the default at the same index; values not named here stay as
        // they were. The order must be kept, and four defaults have to exist.
        icon.styles =
        [
            // Fluff floats, gifts are tossed, letters take their time.
            icon.styles[0] with { Duration = 1.1f, StartScale = 0.6f, EndScale = 1.1f, EndAlpha = 1, Size = 58 },
            icon.styles[1] with { StartScale = 1.3f, EndScale = 0.6f, EndAlpha = 0.4f, Size = 58 },
            icon.styles[2] with { Duration = 1, StartScale = 1.6f, EndScale = 0.8f, EndAlpha = 1, Size = 56 },
            icon.styles[3] with { EndAlpha = 0.5f, Size = 50 },
        ];
        var count = Element(new Group(), amount.Sized(80, 0)).Sized(0, 0).At(34, -22).Hidden();
        icon.amountObj = count.Object;
        return Element(icon, icon.aniIcon, count).Named("Flying").Sized(0, 0).With(icon.canvasGroup);
    }
}
