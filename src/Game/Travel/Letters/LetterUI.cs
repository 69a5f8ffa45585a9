/*
 * Shows the letter that a friend writes at one level of happiness, and pays its reward when it is
 * opened for the first time. OnOpenStart takes friend and level from its data, sets the texts and
 * looks in the saved letters whether this one is unread. If so, ShowReward fills the picture and
 * _GetReward pays, marks the letter and saves, all while the screen opens. The flag _getReward
 * outlives this, because Close needs it to choose the way back.
 */
using Brambleworks.Actor;
using UI;

/// <summary>A friend's letter. What was in the envelope falls out the first time.</summary>
public class LetterUI : UIBase
{
    internal ScrollView letterScrollRect = null!;
    internal LocalFont nameText = null!;
    internal LocalFont letterText = null!;

    /// <summary>Greeting and name stand on lines of their own.</summary>
    internal Label greetingText = null!, signText = null!;

    /// <summary>What is in the envelope.</summary>
    internal Image rewardIcon = null!;
    internal Label rewardAmountText = null!;

    /// <summary>Shown for a letter that was read before, and for a new one.</summary>
    internal SceneObject normalObj = null!, rewardObj = null!;

    /// <summary>Paper and ink of whoever writes.</summary>
    internal Action<int>? onWriter;

    private BaseActor _baseActor = null!;
    /// <summary>
    /// Counts from 1, so the saved entry of a letter is at _level - 1.
    /// </summary>
    private int _level;

    /// <summary>This opening pays.</summary>
    private bool _getReward;

    public override void Init() { }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        if (data is UIParamLetterData letter)
        {
            (_baseActor, _level) = (letter.baseActor, letter.happinessLevel);
            onWriter?.Invoke(_baseActor.actorId);
        }

        base.OnOpenStart(data);
        CameraManager.Instance.targetViewController?.ShowSide(fromBehind: false);
        // Other data is ruled out first, so _baseActor is not read before it has been set. Without
        // saved data no text is written and nothing is paid.
        if (data is not UIParamLetterData || _baseActor.HappinessLevel.localTravelerData is not { } saved)
        {
            return;
        }

        var row = _baseActor.PrivateData!.tableData;
        nameText.SetChangeLocalText(() => nameText.text = Localization.Instance.GetLocalTextFormat("local_common_ui_from", Localization.Instance.GetLocalText(row.local_name)) ?? "");
        letterText.SetChangeLocalText(() => Write(Localization.Instance.GetLocalText(row.GetLocalLetter(_level))));
        // ElementAtOrDefault also gives 0 past the end, so the length is checked too. With saved
        // letters 1 and 0, level 2 pays, level 1 was read before, and level 3 has no entry to mark
        // and does not pay.
        _getReward = saved.letters.ElementAtOrDefault(_level - 1) == 0 && _level <= saved.letters.Count;
        (normalObj.Active, rewardObj.Active) = (!_getReward, _getReward && ShowReward(row));
        if (_getReward)
        {
            UIManager.Instance.ShowTopUI(false);
            _GetReward(row, saved.letters);
        }

        letterScrollRect.Position = new Vector2(0, 1);
    }

    public override void Close()
    {
        base.Close();
        // Only an opening that paid leads on to ShowCloseLookOrHome. The flag is cleared first, so
        // another Close does not do it again.
        if (_getReward)
        {
            _getReward = false;
            UIManager.Instance.ShowCloseLookOrHome();
        }
    }

    /// <summary>Between greeting and name stands the letter.</summary>
    private void Write(string letter)
    {
        var parts = letter.Split("\n\n");
        // Three parts are the least that leave something between greeting and name. "Hi", "A",
        // "B", "Bye" gives the body A and B with the blank line kept between them. A shorter
        // letter is shown whole, and both labels are emptied so that no earlier text remains.
        var isWhole = parts.Length > 2;
        (greetingText.Text, signText.Text) = isWhole ? (parts[0], parts[^1]) : ("", "");
        letterText.text = isWhole ? string.Join("\n\n", parts[1..^1]) : letter;
    }

    private bool ShowReward(TravelerData row)
    {
        var (type, value) = (row.GetLetterRewardType(_level), row.GetLetterRewardValue(_level));
        (rewardIcon.Sprite, rewardAmountText.Text) = type switch
        {
            LetterRewardType.Ruby => (DefsFunc.GetMoneyIcon(E_MoneyType.Ruby), $"{value}"),
            LetterRewardType.Accessory => (CSVDataManager.Instance.GetAccessoryData(value)?.GetIcon(), ""),
            _ => (rewardIcon.Sprite, ""),
        };
        // For other types the answer is no and the reward panel stays hidden, whatever icon is
        // still set. A new letter of that kind shows neither panel.
        return type is LetterRewardType.Ruby or LetterRewardType.Accessory;
    }

    private void _GetReward(TravelerData row, List<int> letters)
    {
        var (type, value) = (row.GetLetterRewardType(_level), row.GetLetterRewardValue(_level));
        // The value is an amount for rubies but the id of the item for an accessory, of which one
        // piece is given. Other types give nothing, yet the letter is still marked as read below.
        switch (type)
        {
            case LetterRewardType.Ruby:
                LogManager.OnAnalyticsLogEvent("Ruby_Get", "LetterReward", value);
                DefsFunc.GetReward(E_RewardType.Ruby, value, 0, true);
                break;
            case LetterRewardType.Accessory:
                InventoryController.Instance.AddItem(value, 1, true);
                break;
        }

        // The mark is set before saving and before the message, so that the stored data and
        // whoever listens find the letter read. It is also what keeps the next opening from paying
        // again.
        letters[_level - 1] = 1;
        LocalUserInfo.Instance.SaveTravelerData();
        MessageSender.Instance.TravelerLetterReward();
    }
}
