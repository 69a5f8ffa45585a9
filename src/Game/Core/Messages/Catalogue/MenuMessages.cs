namespace Message;

public readonly record struct MainMenuOpen(E_MainMenuType mainMenuType, int contentId) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MainMenuOpen;
}

/// <summary>An entry of the quick menu changed: the layout moves once more.</summary>
public readonly record struct MenuTweenUpdate : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MenuTweenUpdate;
}

/// <summary>A counter of the main quest rose.</summary>
public readonly record struct MenuNoticeQuestClear(E_QuestTermType QuestType, int ConditionId, int MaxCount, int CurCount) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MenuNoticeQuestClear;
}

/// <summary>Notices wait while a place is being introduced.</summary>
public readonly record struct MenuNoticeQuestActive(bool bActive) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MenuNoticeQuestActive;
}

/// <summary>Show a round button at the side of the main screen.</summary>
public readonly record struct QuickMenuAdd(E_QuickMenuType QuickMenuType, int QuickId, string IconPath, string IconName, Color ColorBg, Action OnClickEvent) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.QuickMenuAdd;
}

public readonly record struct QuickMenuRemove(E_QuickMenuType QuickMenuType, int QuickId) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.QuickMenuRemove;
}

/// <summary>An icon follows an object of the world; the callback gets the icon.</summary>
public readonly record struct AddWorldIconSlot(WorldIcon.E_IconType IconType, SceneObject Target, Action<WorldIconSlot> OnReturnIconUI) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.AddWorldIconSlot;
}

public readonly record struct RemoveWorldIconSlot(WorldIcon.E_IconType IconType, SceneObject? Target) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.RemoveWorldIconSlot;
}

public readonly record struct AdPointUpdate : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.AdPointUpdate;
}

/// <summary>The main quest reached its target.</summary>
public readonly record struct MenuNoticeQuestComplete : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MenuNoticeQuestComplete;
}

/// <summary>The reward was taken and the next quest stands.</summary>
public readonly record struct MenuNoticeQuestRewardComplete : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MenuNoticeQuestRewardComplete;
}

/// <summary>Show exactly these parts of the main screen.</summary>
public readonly record struct MenuComponentUpdate(MenuUI.E_MenuComponent MenuComponentType) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MenuComponentUpdate;
}

public readonly record struct QuestStart : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.QuestStart;
}

/// <summary>Fade these parts of the main screen, 0 to 1.</summary>
public readonly record struct MenuComponenetAlphaUpdate(MenuUI.E_MenuComponent MenuComponentType, float Alpha) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MenuComponenetAlphaUpdate;
}

/// <summary>A screen closed that wants the quest shown next.</summary>
public readonly record struct MenuOpenShowInfo : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MenuOpenShowInfo;
}

public readonly record struct MenuNoticeAchievementComplete : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MenuNoticeAchievementComplete;
}

/// <summary>Show or hide the music button.</summary>
public readonly record struct MusicButtonUpdate(bool isMusic) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MusicButtonUpdate;
}
