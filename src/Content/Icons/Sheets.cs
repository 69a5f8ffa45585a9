/*
 * Draws a handful of private icons and gathers them, together with art borrowed from the other
 * icon classes, into lists for four sheets: lobby, DecoIcon, talent and quest. The list methods
 * pass nearly everything through Named, which gives a picture the key it has on that sheet, so one
 * drawing can stand under several keys. Composite icons lay one sprite over another with Put, and
 * the order of the calls decides which lies on top.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Icons;

/// <summary>Sheets and names under which the game asks for its icons. Faces, clothes, pieces and places are photos of their models and stand elsewhere.</summary>
internal static class Sheets
{
    private static readonly Sprite Neck = new("Scarf", pen =>
    {
        // The hanging end goes down first, so that the loop covers its top edge at y 32 to 34.
        pen.Cut("M17 34 L33 32 L30 58 L16 57Z", Coral.Darker(0.08f), 3);
        pen.Stroke("M17 45 L31 46 M17 52 L30 53", 3, Cream);
        pen.Cut("M10 19 C20 11 44 11 54 19 C58 26 56 34 51 37 C40 44 24 44 13 37 C8 34 6 26 10 19Z", Coral, 2.6f);
        pen.Cut("M16 22 C24 17 40 17 48 22 C42 27 22 27 16 22Z", Coral.Darker(0.25f), 1.4f, 0);
        pen.Stroke("M22 31 L20 39 M33 33 L33 41 M44 31 L46 38", 3.4f, Cream);
    });

    private static readonly Sprite Pack = new("Pack", pen =>
    {
        pen.Stroke("M24 14 C24 5 40 5 40 14", 4, Bark);
        pen.Box(12, 12, 52, 56, 13, Leaf);
        pen.Box(17, 35, 47, 52, 6, Leaf.Darker(0.1f), 2);
        // The flap's lower edge sags to y 30.5 in the middle and the pocket starts at 35. The
        // buckle, from 25 to 36, is painted last and bridges the two.
        pen.Cut("M12 26 C12 15 17 12 25 12 L39 12 C47 12 52 15 52 26 C42 32 22 32 12 26Z", Leaf.Lighter(0.2f), 1, 2);
        pen.Box(28, 25, 36, 36, 2.5f, Gold, 1.5f);
    });

    /// <summary>The one at the island's gate, on its arm.</summary>
    private static readonly Sprite GateBell = new("Gate bell", pen =>
    {
        pen.Stroke("M10 58 L10 9 L38 9", 6, Wood);
        pen.Stroke("M38 9 L38 19", 3, Ink);
        // The clapper comes before the bell: it spans y 47.6 to 58.4 and the bell's rim lies at
        // 50, so just the lower part shows.
        pen.Disc(38, 53, 5.4f, Amber, 2);
        pen.Cut("M38 17 C49 17 50 28 51 38 C52 43 55 46 57 50 L19 50 C21 46 24 43 25 38 C26 28 27 17 38 17Z", Gold, 3);
        pen.Stroke("M26 40 L50 40", 2.6f, Amber);
    });

    private static readonly Sprite Making = new("Making", pen =>
    {
        pen.Box(6, 38, 58, 47, 3, Wood);
        pen.Stroke("M14 47 L14 59 M50 47 L50 59", 6, Wood.Darker(0.15f));
        // Drawn after the bench, so the hammer lies on top of it.
        pen.Put(Things.Hammer, 32, 23, 40);
    });

    /// <summary>
    /// Reads Making, which is declared above. Static fields are set in textual order, so moving
    /// this sprite above Making could leave it with null if its lambda ran at once.
    /// </summary>
    private static readonly Sprite Busy = new("Busy", pen =>
    {
        pen.Put(Making, 30, 33, 60);
        // Signs.Clock has a dial with hands; the Clock in Sights has two small arcs instead.
        pen.Put(Signs.Clock, 50, 50, 27);
    });

    private static readonly Sprite Away = new("Away", pen =>
    {
        pen.Put(Things.Moon, 27, 26, 48);
        pen.Put(Menus.Coin, 45, 46, 32);
    });

    private static readonly Sprite WhaleGift = new("Whale gift", pen =>
    {
        pen.Put(Menus.Whale, 30, 37, 58);
        pen.Put(Menus.Gift, 30, 13, 25);
    });

    private static readonly Sprite Tailor = new("Tailor", pen =>
    {
        pen.Put(Menus.Travelers, 27, 29, 48);
        pen.Put(Things.Hammer, 47, 46, 31);
    });

    /// <summary>
    /// Moods.Levels goes in without Named because its sprites already carry their keys. The
    /// spelling of the keys is uneven, Icn_Head beside Icn_neck, and must stay so, since the game
    /// asks for them by name.
    /// </summary>
    [Sprites("lobby")]
    private static IEnumerable<Sprite> Lobby() =>
    [
        Menus.Coin.Named("Money_gold"), Menus.Heart.Named("Money_heart"), Menus.Ruby.Named("Money_ruby"), Menus.Ticket.Named("Money_ticket"),
        .. Moods.Levels,
        Away.Named("Icn_Short_offline"), WhaleGift.Named("Icn_Short_whale"), Menus.Letter.Named("Icn_Short_letter"), Things.Rainbow.Named("Icn_Short_happy"),
        Sights.Frame.Named("Icn_Short_photo"), Menus.Camp.Named("Icn_Short_basecamp"), Menus.Talents.Named("Icn_Short_talent"),
        Tailor.Named("Icn_Craft_Traveler"), GateBell.Named("Icn_Phone"), Making.Named("Icn_Making"), Busy.Named("Icn_Make_Ing"),
        Things.Hat.Named("Icn_Head"), Neck.Named("Icn_neck"), Pack.Named("Icn_Back"), Things.Glasses.Named("Icn_Face"), Things.Brush.Named("Icn_Custom"),
        Things.Crown.Named("Icn_Rating_Vip"), Signs.Star.Named("Icn_Rating_normal"),
    ];

    [Sprites("DecoIcon")]
    private static IEnumerable<Sprite> Pieces() => [Menus.Travelers.Named("T_00"), Things.Flower.Named("T_01"), Things.TeaCup.Named("T_02"), Menus.Landmarks.Named("T_03")];

    /// <summary>
    /// The key need not resemble the drawing: Menus.Travelers is Paws here, T_00 among the pieces
    /// and a quest icon below. A change to that drawing shows in all three.
    /// </summary>
    [Sprites("talent")]
    private static IEnumerable<Sprite> Talents() =>
    [
        Menus.Travelers.Named("Paws"), Menus.Heart.Named("Hello"), Things.Hammer.Named("Tools"), Menus.Whale.Named("Song"), Things.Lantern.Named("Oil"),
        Things.TeaCup.Named("Mug"), Things.Telescope.Named("Eye"),
    ];

    /// <summary>One for each kind of quest.</summary>
    [Sprites("quest")]
    private static IEnumerable<Sprite> Quests() =>
    [
        Goal(E_QuestTermType.TravelAreaOpen, Things.Lantern), Goal(E_QuestTermType.TravelAreaUpgrade, Menus.Travel), Goal(E_QuestTermType.EnvironmentLevel, Menus.Camp),
        Goal(E_QuestTermType.TravelerInvitation, Things.TeaCup), Goal(E_QuestTermType.MoreHappyLevel1, Menus.Travelers), Goal(E_QuestTermType.TravelAreaOpenCount, Things.Cloud),
        Goal(E_QuestTermType.TravelAreaUpgradeCount, Signs.LevelUp), Goal(E_QuestTermType.TalentLevelCount, Menus.Talents), Goal(E_QuestTermType.GetAccessoryCount, Things.Hat),
        Goal(E_QuestTermType.HappyLevel, Menus.Letter), Goal(E_QuestTermType.AcquisitionOfHearts, Menus.Heart), Goal(E_QuestTermType.CameraMission, Menus.Camera),
        Goal(E_QuestTermType.ObservationMission, Things.Rainbow), Goal(E_QuestTermType.OpenGoldBox, WhaleGift), Goal(E_QuestTermType.CraftSuccess, Tailor),
        Goal(E_QuestTermType.GetMaterial, Things.Chest), Goal(E_QuestTermType.UseTimeTicket, Signs.Clock), Goal(E_QuestTermType.OpenMaterialBox, Goods.Parcel("Parcel", 62)),
        Goal(E_QuestTermType.IncreaseHappyLevelPoint, Menus.Gift), Goal(E_QuestTermType.DecoInviteTraveler, GateBell), Goal(E_QuestTermType.DecoMaking, Making),
        Goal(E_QuestTermType.DecoPlacement, Things.Island), Goal(E_QuestTermType.GetNewDecoRecipe, Menus.Book), Goal(E_QuestTermType.DecoPlaceExpand, Signs.Plus),
        Goal(E_QuestTermType.ApplyNewTheme, Things.Sun), Goal(E_QuestTermType.GetDecoMakingCount, Things.Hammer),
    ];

    /// <summary>
    /// Builds the key from the number behind the enum member, with at least two digits: a kind with
    /// value 7 becomes Quest_07, one with 112 becomes Quest_112. Renaming a member changes nothing
    /// here, but renumbering it moves its icon to another key.
    /// </summary>
    private static Sprite Goal(E_QuestTermType kind, Sprite icon) => icon.Named($"Quest_{(int)kind:00}");
}
