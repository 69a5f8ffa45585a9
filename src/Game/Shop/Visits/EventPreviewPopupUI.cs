/*
 * Presents one guest of an event over the event window. OnOpenStart finds the event row from the
 * id it is given and settles which guest is meant, and _ShowTravelerPreview fills in the texts,
 * the skill and the model. OnCloseStart brings back the windows that opening has hidden, so a
 * change to one of the two needs its match in the other.
 */
using System.Globalization;
using UI;

/// <summary>Who comes with a visit: turns under the pointer, and says what the guest can do.</summary>
public sealed class EventPreviewPopupUI : UIBase
{
    internal TravelerModelView modelView = null!;
    internal Label nameTxt = null!;
    internal Label descTxt = null!;
    internal SceneObject vipSkillObj = null!;
    internal Label vipSkillText = null!;

    public override void Init() { }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        var asked = (UIParamEventData)data!;
        if (EventController.Instance.GetEventData(asked.eventId) is not { } row)
        {
            Close();
            return;
        }

        // The pot's guest comes from the caller's first parameter, which must hold a whole number,
        // or int.Parse throws. Other events name the guest in their row.
        if (row.id == EventController.PotId)
        {
            _ShowTravelerPreview(int.Parse(asked.paramList[0], CultureInfo.InvariantCulture));
        }
        else if (row.preview_type1 == TargetViewTargetType.Traveler)
        {
            _ShowTravelerPreview(row.preview_id1);
        }

        UIManager.Instance.HideTopUI();
        UIManager.Instance.HideUI(E_UIType.EventUI, false);
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        UIManager.Instance.ShowUI(E_UIType.EventUI);
        if (!EventController.Instance.IsWithoutCounters)
        {
            UIManager.Instance.ShowTopUI(false);
        }
    }

    private void _ShowTravelerPreview(int actorId)
    {
        if (CSVDataManager.Instance.GetTravelerDataInAll(actorId) is not { } guest)
        {
            return;
        }

        var texts = Localization.Instance;
        (nameTxt.Text, descTxt.Text) = (texts.GetLocalText(guest.local_name), texts.GetLocalText(guest.local_desc));
        vipSkillText.Text = ShopOfferUI.SkillOf(guest);
        // The skill text is filled in for every grade, but only a Vip gets to show it.
        vipSkillObj.Active = guest.grade == E_TravelerGrade.Vip;
        if (ResourceManager.Instance.LoadAsset(guest.view_assets_bundle, guest.view_prefab) is { } model)
        {
            modelView.Init(guest.id, model);
        }
    }
}
