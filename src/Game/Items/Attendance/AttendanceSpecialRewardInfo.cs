/// <summary>What comes with the last stamp, and the stamps so far.</summary>
public class AttendanceSpecialRewardInfo : Component
{
    internal AttendanceSpeicalRewardChecker[] _checkList = [];
    internal Image _travelerRewardIcon = null!;
    internal Image _itemReward = null!;

    /// <summary>
    /// The count, the need and the special reward are read from the controller at each call, so
    /// SetData has to run again after a new round begins.
    /// </summary>
    private static AttendanceController Mornings => AttendanceController.Instance;

    public void SetData()
    {
        for (var i = 0; i < _checkList.Length; i++)
        {
            // Places beyond the need are hidden. With a need of 4 and 2 presents taken, four
            // places show and the first two are stamped.
            _checkList[i]._root.Active = i < Mornings.NeedCountForSpecial;
            Show(_checkList[i], i < Mornings.CurrentRewardCount);
        }

        var special = Mornings.AttendanceSpeicalReward;
        // False also when there is no special reward yet; the item image is then active but keeps
        // its old sprite, as both lookups below are passed over.
        var isTraveler = special is { ItemType: AttendanceSpecialItemType.Traveler };
        (_travelerRewardIcon.Object.Active, _itemReward.Object.Active) = (isTraveler, !isTraveler);
        if (isTraveler && CSVDataManager.Instance.GetTravelerData(special!.ItemId) is { } guest)
        {
            _travelerRewardIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(guest.ui_icon_path, guest.ui_icon_name);
        }
        else if (!isTraveler && special is not null && CSVDataManager.Instance.GetItemData(special.ItemId) is { } thing)
        {
            _itemReward.Sprite = thing.GetIcon();
        }
    }

    /// <summary>The newest stamp lands.</summary>
    public void PlayReward()
    {
        // Expects the count to be raised already: after the third present it is 3, and the stamp
        // is at index 2. A count of 0, or one beyond the places, finds nothing and no stamp lands.
        if (_checkList.ElementAtOrDefault(Mornings.CurrentRewardCount - 1) is { } stamp)
        {
            Show(stamp, true);
            stamp._objOn.Stamp();
        }
    }

    private static void Show(AttendanceSpeicalRewardChecker stamp, bool isOn) => (stamp._objOn.Active, stamp._objOff.Active) = (isOn, !isOn);
}
