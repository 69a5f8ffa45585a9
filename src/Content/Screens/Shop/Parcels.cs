/*
 * Builds the popup that opens a parcel and the page that lists its odds. Both give their screen a
 * maker, Thing for the rewards and OddsRow for the odds, along with the object under which the
 * made pieces belong. The parcel's movements are declared here as named sets of tweens, and the
 * screen object receives the clicks. Thing rearranges a common goods tile so that its picture can
 * be seen without the rest.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Shop;

/// <summary>What comes out of a parcel, and what might.</summary>
internal static class Parcels
{
    /// <summary>
    /// "Opening" leaves the parcel at scale 1.5 and fully faded, so "Thinking" and "Shaking" both
    /// set scale and fade anew; without that, the next parcel would stay unseen. In "Thinking" the
    /// second swing waits until 1.9. The first starts at 0.5 and ends at 1.1, or at 1.7 if a loop
    /// counts both ways; lengthen it past 1.9 and two rotations would pull at the parcel at once.
    /// </summary>
    [Template("prefabs/ui/menu/GachaOpenUI")]
    private static SceneObject Opening()
    {
        var screen = new GachaOpenUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, titleText = Title(), noteText = Label(), rewardOrigin = Maker.Of(Thing) }.Sounds("Box", "Close");
        var things = Grid(0, ThingWidth, ThingHeight, 10);
        things.Align = Align.UpperCenter;
        screen.rewardParent = things.Object;
        // It shakes twice, thinks, shakes harder, and gives way to what was in it.
        screen.parcel = Icon((Sprite?)null, 170).Apart().With(
            new Group(),
            new TweenPart("Thinking", TweenKind.Scale) { From = 1, To = 1, Duration = 0 },
            new TweenPart("Thinking", TweenKind.Fade) { From = 1, To = 1, Duration = 0 },
            new TweenPart("Thinking", TweenKind.Rotate) { From = new Vector3(0, 0, -5), To = new Vector3(0, 0, 5), Duration = 0.1, Delay = 0.5, Loops = 6, ThereAndBack = true },
            new TweenPart("Thinking", TweenKind.Rotate) { From = new Vector3(0, 0, -9), To = new Vector3(0, 0, 9), Duration = 0.07, Delay = 1.9, Loops = 8, ThereAndBack = true },
            new TweenPart("Shaking", TweenKind.Scale) { From = 0.6, To = 1, Duration = 0.2, Ease = Ease.OutBack },
            new TweenPart("Shaking", TweenKind.Fade) { From = 1, To = 1, Duration = 0 },
            new TweenPart("Shaking", TweenKind.Rotate) { From = new Vector3(0, 0, -9), To = new Vector3(0, 0, 9), Duration = 0.07, Delay = 0.15, Loops = 6, ThereAndBack = true },
            new TweenPart("Opening", TweenKind.Scale) { From = 1, To = 1.5, Duration = 0.35, Ease = Ease.OutCubic },
            new TweenPart("Opening", TweenKind.Fade) { From = 1, To = 0, Duration = 0.35 });
        var hurry = new ButtonEX(screen.OnClickHurry);
        // An empty area over the whole grid, so a tap anywhere on it counts as a wish to hurry.
        screen.hurryObj = Element(new TouchArea()).Named("Hurry").Filling().Apart().With(hurry).Object;
        // Parcel and touch area are children of the same object that rewardParent names, so code
        // that empties it must spare these two.
        things.Object.Add(screen.parcel.Object, screen.hurryObj);
        screen.nextPriceText = ButtonText("", 25);
        var back = PlainButton("local_common_confirm", screen.Close, width: 300);
        var next = Press(new ButtonEX(screen.OnClickNext), Theme.Buy, 220, 84, Row(6, Icon(Things.Key, 38), screen.nextPriceText.FitWidth())).Sounds("Box").Named("Next box");
        // A second foot for the same card, with its own confirm button beside the one for the next
        // parcel. Show either this row or the single button above; both together would offer
        // confirm twice.
        var more = Row(14, PlainButton("local_common_confirm", screen.Close, Theme.Sand, 220), next);
        (screen.backObj, screen.nextObj) = (back.Object, more.Object);
        var card = Popup(Icon(Menus.Gift), screen.titleText, things, screen.noteText, Space(height: 2), back, more);
        return Screen(screen, Veil().Fades(), card.Pops());
    }

    [Template("prefabs/ui/menu/GachaDropProbabilityUI")]
    private static SceneObject OddsPage()
    {
        var screen = new GachaDropProbabilityUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, rowOrigin = Maker.Of(OddsRow), itemIcon = Icon((Sprite?)null, 52), titleText = Title() };
        screen.backButtonPanel = PageFoot(new MoveFuncButton(), screen.Close);
        screen.descText = Body("", Align.MiddleLeft);
        // Rows gives back the list and, through rows, the inner group that holds the lines; new
        // odds go under that group, not under the scroll view.
        var list = Rows(screen.scrollRect = new ScrollView(), out var rows);
        rows.Spacing = new Vector2(8);
        screen.rowParent = rows.Object;
        var head = Row(14, screen.itemIcon, screen.titleText).Sized(0, 58).Named("Head");
        (head.Padding, screen.titleText.Align) = (new Edges(12, 0), Align.MiddleLeft);
        return Screen(screen, Cover(), Page(132, head, screen.descText, list).SlidesUp(), screen.backButtonPanel);
    }

    private static GachaFlySlot Thing()
    {
        var tile = ThingTile();
        // Here the tile only shows what came out, so it takes no clicks.
        tile.Button.Interactable = false;
        var slot = new GachaFlySlot { itemIcon = tile.Picture, nameText = tile.Name, countText = tile.Count, longNameText = tile.LongName, infoText = tile.Worth, paper = new Group() };
        var paper = Element(slot.paper).Named("Paper").Filling();
        // Adding a part to the paper takes it away from the tile, so the loop walks a copy of the
        // children.
        foreach (var part in tile.Object.Children.ToArray())
        {
            // The picture stays directly on the tile. The paper's group can then fade everything
            // else while the picture remains in sight.
            if (part != tile.Picture.Object)
            {
                paper.Object.Add(part);
            }
        }

        tile.Object.Add(paper);
        // Add put the paper last, which is in front; index 0 brings it behind the picture.
        paper.Object.SiblingIndex = 0;
        tile.With(slot);
        return slot;
    }

    private static GachaDropProbabilitySlot OddsRow()
    {
        // The two numbers get fixed widths below, so the columns line up from row to row however
        // long a name is.
        var row = new GachaDropProbabilitySlot { itemIcon = Icon((Sprite?)null), nameText = Heading(), countText = Number("", 22, Align.MiddleRight), dropRateText = Number("", 22, Align.MiddleRight) };
        ThinRow(row.itemIcon, row.nameText, row.countText.Sized(110, 0), row.dropRateText.Sized(120, 0)).With(row);
        return row;
    }
}
