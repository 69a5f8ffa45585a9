/// <summary>A traveler who may come to the island: a card in the list, or a face at the gate.</summary>
public class TravelerInviteSlot : Component, IPoolObject
{
    /// <summary>On the card of somebody who is chosen.</summary>
    internal SceneObject? selectObj;
    internal Image travelerIcon = null!;
    internal Image? levelIcon;
    internal LocalFont? nameText;

    /// <summary>Somebody can still be chosen, and this is the first in the list.</summary>
    internal QuestHighlightComponent? _questMark;

    /// <summary>Names: of everybody, and of special guests.</summary>
    internal Color[] typeColor = [Color.White, Color.White];

    private Action<TravelerInviteSlot>? _selectAction;

    public TravelerData travelerData { get; private set; } = null!;

    public void Init(TravelerData data, Action<TravelerInviteSlot> selectAction)
    {
        (travelerData, _selectAction) = (data, selectAction);
        travelerIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(data.ui_icon_path, data.ui_icon_name);
        nameText?.SetLocalizedText(data.local_name);
        nameText?.font!.Color = typeColor[data.id > ConstantValue.CHECK_VIP_ID ? 1 : 0];
        levelIcon?.Sprite = data.happy_level_max > 0
            ? DefsFunc.GetHappyLevelIcon(TravelerController.Instance.GetActor(data.id)?.HappinessLevel.GetHappinessLevel ?? 0)
            : TravelerController.Instance.GetGradeMarkImage(data.grade);
        selectObj?.Active = TravelerInviteController.Instance.IsInviteTraveler(data.id);
        // The lesson about the gate points at her.
        Object.Tag = data.id == ConstantValue.FIRST_ACTOR_ID ? "Tag_DecoInviteFirstFriend" : "";
    }

    public void InvitedTraveler() => selectObj?.Active = true;

    public void ReleaseTraveler() => selectObj?.Active = false;

    public void OnClickBtnTraveler() => _selectAction?.Invoke(this);

    public void Execute(float fElapsed) { }

    public void Remove() => Object.Destroy();

    public void ReturnObject(SceneObject parent)
    {
        Object.SetParent(parent);
        Object.Active = false;
    }
}
