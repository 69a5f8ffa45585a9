/*
 * Fills one page from the actor handed over on opening and keeps that actor for later redraws.
 * OnOpenStart passes it to InfoInit, which reads the actor's table row, picks the skilled or the
 * normal part, and ends with the tags, wishes and letters. The letters have their own step,
 * _LetterInit, because a reward message repeats it while the page exists. Init subscribes to that
 * message and Remove unsubscribes, so the two must stay paired; OnDestroyed calls Remove as well.
 * Wishes and letter buttons are fixed arrays, of which Each shows as many as are needed.
 */
using Brambleworks.Actor;
using UI;

/// <summary>A friend's own page: who it is, what it likes and wishes for, and its letters.</summary>
public class TravelerDetailUI : UIBase
{
    internal LocalFont nameText = null!;
    internal Image travelerIcon = null!;
    internal Image happinessLevelIcon = null!;
    internal LocalFont happinessLevelText = null!;

    /// <summary>Parts for most friends, and for those who are good at something: special guests and a few others.</summary>
    internal SceneObject normalObj = null!, vipObj = null!;

    /// <summary>What that is.</summary>
    internal Label vipSkillText = null!;

    /// <summary>What it does and says, in either part.</summary>
    internal LocalFont[] descriptionText = [];
    internal HashTagController tagUIController = null!;
    internal MaterialItemIcon[] materialItemIcons = [];
    internal SceneObject lettersObj = null!;

    /// <summary>One for each level of happiness.</summary>
    internal LetterButton[] letterButtons = [];

    /// <summary>Somebody else has written, too.</summary>
    internal SceneObject? othersAlarmObj;

    /// <summary>What a closed letter waits for.</summary>
    internal SceneObject lockDescObj = null!;
    internal LocalFont lockDescText = null!;
    internal ScrollView scroll = null!;
    internal DynamicBackButtonPanel backButtonPanel = null!;

    /// <summary>
    /// Stays set after the page closes, and the actor may be gone by the time a message comes, so
    /// _LetterInit asks Alive before it reads anything from it.
    /// </summary>
    private BaseActor? _baseActor;

    public override void Init()
    {
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelerLetterReward, _OnTravelerLetterReward);
        backButtonPanel.Init(Close);
    }

    public override void Remove() => MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.TravelerLetterReward, _OnTravelerLetterReward);

    public void OnClickBtnTooltip() => UIManager.Instance.Show(E_UIType.GuidePopUpUI, new UIParamGuideData(13, null));

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        backButtonPanel.DoShowBackButton();
        CameraManager.Instance.targetViewController?.ShowSide(fromBehind: false);
        // Without an actor in the data the page keeps what it showed last.
        if (data is UIParamBaseActor { baseActor: var actor })
        {
            _baseActor = actor;
            InfoInit(actor);
        }
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        backButtonPanel.DoHideBackButton();
    }

    /// <summary>Everybody who has ever been here.</summary>
    public void OnClickBtnTravelerList() => UIManager.Instance.Show(E_UIType.TravelerBookUI, new UIParamTravelerBook(TravelerBookPathInType.TravelerDetail));

    protected override void OnDestroyed()
    {
        // The manager may already be gone when the page is destroyed; the check keeps Remove from
        // reaching for it then.
        if (MessageManager.CheckInstance)
        {
            Remove();
        }
    }

    /// <summary>
    /// Parts from index used onward are hidden. If used exceeds the array, the surplus is dropped
    /// without an error: 7 wishes on 5 icons fill 5. A part is active before fill gets it, and fill
    /// never sees an index of used or more.
    /// </summary>
    private static void Each<T>(T[] parts, int used, Action<T, int> fill) where T : Component
    {
        for (var i = 0; i < parts.Length; i++)
        {
            parts[i].Object.Active = i < used;
            if (i < used)
            {
                fill(parts[i], i);
            }
        }
    }

    /// <summary>
    /// PrivateData must be set on the actor, as its row feeds nearly everything here.
    /// </summary>
    private void InfoInit(BaseActor actor)
    {
        var row = actor.PrivateData!.tableData;
        // Line breaks become spaces so that the description fits one line of text. An empty result
        // means that there is no skill and decides below which part is seen.
        vipSkillText.Text = Skill(row).Replace("\n", " ");
        var isSkilled = vipSkillText.Text != "";
        (vipObj.Active, normalObj.Active) = (isSkilled, !isSkilled);
        nameText.SetLocalizedText(row.local_name);
        // Index 0 belongs to the normal part and 1 to the skilled one, so the array needs both
        // entries in this order. The hidden one keeps its old text.
        descriptionText[isSkilled ? 1 : 0].SetLocalizedText(row.local_desc);
        travelerIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.ui_icon_path, row.ui_icon_name);
        var level = actor.HappinessLevel.GetHappinessLevel;
        // A level without a row in the table clears the picture instead of leaving that of the
        // friend shown before.
        happinessLevelIcon.Sprite = CSVDataManager.Instance.GetHappyLevelData(level) is { } happy ? ResourceManager.Instance.LoadSpriteFromAtlas(happy.icon_path, happy.icon_name) : null;
        // The level is the one read on opening; running the lambda again translates the word but
        // does not read the level again.
        happinessLevelText.SetChangeLocalText(() => happinessLevelText.text = $"{Localization.Instance.GetLocalText("local_common_ui_level")} {level}");
        _HashTagInit(row);
        Each(materialItemIcons, row.wantedMaterialIds.Length, (icon, i) => icon.Init(row.wantedMaterialIds[i]));
        _LetterInit();
        scroll.Position = new Vector2(0, 1);
    }

    /// <summary>
    /// The effect is described with the value of level 1 of the skill group, or 0 if that row is
    /// missing.
    /// </summary>
    private static string Skill(TravelerData row)
    {
        var tables = CSVDataManager.Instance;
        return tables.GetSkillData(row.skill_effect_type_id) is { } skill
            ? DefsFunc.GetSkillEffectDesc(skill.skill_effect_type, skill.skill_effect_local, tables.GetSkillLevelData(row.skill_group_id, 1)?.effect_value ?? 0, skill.skill_cooltime, skill.acquire_id)
            : "";
    }

    /// <summary>
    /// Walks the tag table, not the friend's likes, so labels come in table order and a like listed
    /// twice does not double its label.
    /// </summary>
    private void _HashTagInit(TravelerData row) =>
        tagUIController.Init([.. CSVDataManager.Instance.TravelerTagData.Where(tag => row.likeTags.Contains(tag.like)).Select(static tag => Localization.Instance.GetLocalText(tag.local_name))]);

    private void _LetterInit()
    {
        // Hidden before the check, so an actor that is gone leaves no old hint behind; a redraw
        // also takes away a hint opened by a button.
        lockDescObj.Active = false;
        if (!_baseActor.Alive())
        {
            return;
        }

        var most = _baseActor.PrivateData!.tableData.happy_level_max;
        lettersObj.Active = most > 0;
        othersAlarmObj?.Active = TravelerController.Instance.travelerDic.Values.Any(other => other != _baseActor && TravelerController.Instance.IsTravelerLetterAlarm(other));
        // Buttons count from 0 and levels from 1: with a highest level of 3, buttons 0 to 2 get
        // levels 1 to 3 and the rest are hidden.
        Each(letterButtons, most, (button, i) => button.Init(_baseActor, i + 1, _ShowLockDesc));
        const int gifts = UnlockConditionQuestValue.openHappyLevelPointId;
        // Until this quest is cleared the hint names its goal at once, without a press on a
        // letter. If the quest has no row, no hint appears.
        if (!LocalUserInfo.Instance.IsClearedQuest(gifts) && CSVDataManager.Instance.GetQuestData(gifts) is { } quest)
        {
            lockDescText.SetLocalizedText("local_deco_quest_first", QuestTexts.Goal(quest.quest_type, quest.condition_id));
            lockDescObj.Active = true;
        }
    }

    private void _ShowLockDesc(int level)
    {
        // Off first, so that switching it on is a real change even when a hint is already up.
        lockDescObj.Active = false;
        lockDescText.SetLocalizedText("local_travelerdetail_unlock_desc", level);
        lockDescObj.Active = true;
    }

    private void _OnTravelerLetterReward(IMessage message) => _LetterInit();
}
