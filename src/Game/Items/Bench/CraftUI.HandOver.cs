/*
 * Gives the finished accessory to the player and shows it in a pop-up, while the maker beside the
 * bench acts out the giving. ShowCompleteCraftPop does both, and blocks touch until the show
 * animation has ended. CraftUI.Close then calls _HideCompleteCraftPop, which switches the pop-up
 * off after its own animation. Both share the sequence _popping, so starting one cancels the
 * pending end of the other. InitCompleteCraftPop must run first to find the animations.
 */
using Brambleworks.Actor;

/// <summary>The moment at which the maker holds out what is done.</summary>
public partial class CraftUI
{
    // Seconds. The end of what was done before empties the hands.
    private const float HandsFull = 0.3f;

    internal SceneObject completeCraftPop = null!;
    internal Image craftTypeImg = null!, accessoryImg = null!;
    internal Label accessoryNameTxt = null!;

    /// <summary>For a thing that only one traveler can wear.</summary>
    internal SceneObject[] privateMarks = [];
    internal Label privateNameTxt = null!;

    private TweenPart[] _completeShowAnis = [], _complteHideAnis = [];
    /// <summary>
    /// True only between the end of the show animation and the start of hiding. Close ignores the
    /// player while the pop-up is up and this is false.
    /// </summary>
    private bool _openCompleteCraftPopEnd;
    private Sequence? _popping;

    /// <summary>Puts the thing into the bag and shows it.</summary>
    public void ShowCompleteCraftPop(CraftType type, AccessoryData? accessoryData)
    {
        if (accessoryData is null)
        {
            return;
        }

        // Comes before all the showing, so the accessory is in the bag even if the screen is
        // closed early.
        InventoryController.Instance.AddAccessoryItem(accessoryData.id, 1, true);
        _openCompleteCraftPopEnd = false;
        completeCraftPop.Active = true;
        accessoryImg.Sprite = accessoryData.GetIcon();
        craftTypeImg.Sprite = type == CraftType.Type_Accessory_Target ? accessoryImg.Sprite : craftTypeIcons[(int)type];
        accessoryNameTxt.Text = accessoryData.GetLocalName();
        // An accessory that all normal travelers can wear has no owner. For others the first
        // target is looked up, and if no traveler is found the marks stay hidden as well.
        var owner = accessoryData.IsAllNormalEquipAble ? null : CSVDataManager.Instance.GetTravelerData(accessoryData.equip_target.FirstOrDefault());
        Array.ForEach(privateMarks, mark => mark.Active = owner is not null);
        privateNameTxt.Object.Active = owner is not null;
        privateNameTxt.Text = owner is null ? "" : Localization.Instance.GetLocalTextFormat("local_acc_only_item", Localization.Instance.GetLocalText(owner.local_name)) ?? "";
        _completeShowAnis.Restart();
        if (_uIParamCraftData?.baseActor is { } maker && maker.Alive())
        {
            maker.ResetActionCommand();
            maker.PushActionCommand(new ActionCommand(UpperBodyAction.Giving));
            GamePlayManager.Instance.CallAfterDelay(HandsFull, () => Hold(maker, accessoryData));
        }

        SetTouch(false);
        // A hide sequence still under way would switch the pop-up off in the middle of the new
        // show.
        _popping?.Kill();
        _popping = this.Sequence().Interval(_completeShowAnis.Length()).Call(() =>
        {
            _openCompleteCraftPopEnd = true;
            SetTouch(true);
        });
    }

    /// <summary>One sees what it is, in the maker's hand instead of where it is worn.</summary>
    private static void Hold(BaseActor maker, AccessoryData made)
    {
        // Asked again because 0.3 seconds have passed: the maker may be gone or busy with another
        // action by now.
        if (maker.Alive() && maker.CurUpperAction == UpperBodyAction.Giving && ResourceManager.Instance.LoadAsset<AccessoryPart>(made.parts_asset_bundle, made.prefab) is { } template)
        {
            // The pivot is changed on a copy, so the loaded asset keeps the place where the
            // accessory is worn.
            var thing = template.Copy();
            thing.pivot = AttachPivotType.RightHand;
            maker.AttachActionPart(thing);
        }
    }

    private void InitCompleteCraftPop()
    {
        (_completeShowAnis, _complteHideAnis) = (completeCraftPop.FindTweens("CompleteShow"), completeCraftPop.FindTweens("CompleteHide"));
        (completeCraftPop.Active, _openCompleteCraftPopEnd) = (false, false);
    }

    private void _HideCompleteCraftPop()
    {
        // Cleared at once, so closing again during the animation does not start it a second time.
        _openCompleteCraftPopEnd = false;
        _complteHideAnis.Restart();
        _popping?.Kill();
        _popping = this.Sequence().Interval(_complteHideAnis.Length()).Call(() => completeCraftPop.Active = false);
    }
}
