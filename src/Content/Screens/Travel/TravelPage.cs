using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Travel;

/// <summary>The page of all areas. The main menu places it on its paper and lends it the room between the page's edge and its foot.</summary>
internal static class TravelPage
{
    [Template(Hud.MenuPanel.Pages + nameof(E_MainMenuType.TravelArea))]
    public static SceneObject Build()
    {
        var page = new Menu_TravelArea { _originTravelSlot = Maker.Of(TravelRows.Build) };
        // Rows are 158 high; the game counts with 170.
        page._contentParent = Column(12);
        return Element(page, PageHead(Menus.Travel, "local_menu_place").With(new MainMenuInOutSlot()), LongList(Scroll(page._contentParent), page._contentParent, Theme.Paper)).Named("Travel page").Filling()
            .With(new LineGroup(vertical: true) { Spacing = new Vector2(14), Align = Align.UpperCenter }).Object;
    }
}
