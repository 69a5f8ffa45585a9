using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Travel;

/// <summary>The page of all areas. The main menu places it on its paper and lends it the whole room between the page's edge and the tabs.</summary>
internal static class TravelPage
{
    [Template(NotYet.Pages + nameof(E_MainMenuType.TravelArea))]
    public static SceneObject Build()
    {
        var page = new Menu_TravelArea { _originTravelSlot = Maker.Of(TravelRows.Build) };
        // Rows are 158 high; the game counts with 170.
        page._contentParent = Column(12);
        return Element(page, Head(), Scroll(page._contentParent)).Named("Travel page").Filling()
            .With(new LineGroup(vertical: true) { Spacing = new Vector2(14), Align = Align.UpperCenter }).Object;
    }

    private static LineGroup Head() => PageHead(Menus.Travel, "local_menu_place",
        Element(new Group(), PaperButton(Icon(Signs.Close), static () => UIManager.Instance.menuUI?.BackKey(), 58).Named("Close").Pinned(Align.MiddleRight))).With(new MainMenuInOutSlot());
}
