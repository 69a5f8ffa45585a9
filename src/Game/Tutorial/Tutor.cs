using Brambleworks.Actor;
using Stillwater.Tutorial;

/// <summary>
/// The door to the tutorial. Whoever opens, closes or touches something asks here; the answers stand in the description of the page that runs. Nobody else knows pages.
/// </summary>
public static class Tutor
{
    /// <summary>The lamp is lit: the first film is over for good.</summary>
    public static bool IsLampLit => LocalUserInfo.Instance.IsClearedTutorial(ConstantValue.TUTORIAL_INTRO_END_ID);

    /// <summary>The player knows places, guests, hearts and the camp. Whatever else the game has begins here.</summary>
    public static bool IsFirstChapterOver => LocalUserInfo.Instance.IsClearedTutorial(ConstantValue.TUTORIAL_BASECAMP_ID);

    /// <summary>The player has opened a first chest: from now on travelers turn them up.</summary>
    public static bool AreFindsKnown => LocalUserInfo.Instance.IsClearedTutorial(ConstantValue.TUTORIAL_OPEN_TREASURE_BOX_END_ID);

    /// <summary>The player has had something made.</summary>
    public static bool IsBenchKnown => LocalUserInfo.Instance.IsClearedTutorial(ConstantValue.TUTORIAL_DO_CRAFT_ID);

    /// <summary>There is nothing more to learn. Some pages may wait longer than the last one: Tibor's for a free bed.</summary>
    public static bool IsEverythingTold
    {
        get
        {
            for (var page = ConstantValue.TUTORIAL_OPEN_TREASURE_BOX_END_ID; page <= ConstantValue.TUTORIAL_DECO_END; page++)
            {
                // No lesson ever clears these.
                if (page is not (9 or 10 or 17 or 18) && !LocalUserInfo.Instance.IsClearedTutorial(page))
                {
                    return false;
                }
            }

            return true;
        }
    }

    /// <summary>The first chapter is being told, and keeps the main screen as it is.</summary>
    public static bool IsFirstChapterOn => UIManager.Instance.IsTutorialOn && !IsFirstChapterOver;

    /// <summary>Whoever learns about hearts picks them up with his own hand.</summary>
    public static bool AreHeartsLeftLying => UIManager.Instance.tutorialUI is { blockAutoProduce: true } && Page is { isAboutHearts: true };

    /// <summary>The first work of the Carpenter is done at once, for nothing.</summary>
    public static bool IsCarpenterQuick => Page is { isCarpenterQuick: true };

    /// <summary>What the player learns to put on somebody lies on top; otherwise 0.</summary>
    public static int ThingToWear => Page is { conditionCheck: TutorialConditionCheck.EquipAccessory } ? ConstantValue.TUTORIAL_ACCESSORY_ID : 0;

    /// <summary>Pieces stay where they are told to stand.</summary>
    public static bool MayPutAway => Leading is not { isOnIsland: true };

    /// <summary>The way back is open. A step could not go on if its screen closed.</summary>
    public static bool MayGoBack
    {
        get
        {
            if (!UIManager.Instance.IsTutorialOn || !UIManager.Instance.tutorialUI.Alive() || AreOptionsOpen)
            {
                return true;
            }

            return IsFirstChapterOver && Leading is not { isOnIsland: true } && Leading?.heldUIs.Exists(UIManager.Instance.IsActivated) != true;
        }
    }

    /// <summary>Sound, picture and language can be changed at any time, and what they ask can be answered. The lesson waits.</summary>
    internal static bool AreOptionsOpen => UIManager.Instance.IsOpen(E_UIType.OptionUI);

    private static TutorialPage? Page => UIManager.Instance is { IsTutorialOn: true, tutorialUI: { } lesson } && lesson.Alive() ? lesson.tutorialBook.CurrentPage : null;

    /// <summary>The page, while its hand has something to point at.</summary>
    private static TutorialPage? Leading => UIManager.Instance.tutorialUI is { IsLost: true } ? null : Page;

    public static bool MayOpen(E_UIType screen) => Leading?.shutUIs.Contains(screen) != true;

    /// <summary>A closer look at this traveler.</summary>
    public static bool MayTouch(int actorId) => IsFirstChapterOver && (Leading is not { isFirstTravelerOnly: true } || actorId == ConstantValue.FIRST_ACTOR_ID);

    /// <summary>The lesson has sent the camera to this traveler, who must not be elsewhere when it arrives.</summary>
    internal static bool IsSought(BaseActor actor) => UIManager.CheckInstance && UIManager.Instance.tutorialUI?.Sought == actor.Object;

    /// <summary>The world takes touches.</summary>
    public static bool MayTouchWorld() => Leading is not { isOnIsland: true };
}
