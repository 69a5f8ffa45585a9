using Brambleworks.Actor;
using UI;

/// <summary>One of a friend's letters: read, sealed, or not written yet.</summary>
public class LetterButton : Component
{
    /// <summary>Read, unread, locked.</summary>
    internal SceneObject[] letterObj = [];

    /// <summary>The level of a letter that is not written yet.</summary>
    internal LocalFont? lockText;

    private BaseActor _baseActor = null!;
    private Action<int>? _lockAction;
    private int _level;

    private bool IsWritten => _baseActor.HappinessLevel.GetHappinessLevel >= _level;

    /// <param name="baseActor">Who writes.</param>
    /// <param name="level">The level of happiness that it comes with, from 1.</param>
    /// <param name="lockAction">Says what the letter waits for.</param>
    public void Init(BaseActor baseActor, int level, Action<int> lockAction)
    {
        (_baseActor, _level, _lockAction) = (baseActor, level, lockAction);
        lockText?.SetChangeLocalText(() => lockText.text = $"{Localization.Instance.GetLocalText("local_common_ui_level")} {level}");
        UpdateLetterState();
    }

    public void UpdateLetterState()
    {
        var isRead = _baseActor.HappinessLevel.localTravelerData?.letters.ElementAtOrDefault(_level - 1) > 0;
        var state = !IsWritten ? 2 : isRead ? 0 : 1;
        for (var i = 0; i < letterObj.Length; i++)
        {
            letterObj[i].Active = i == state;
        }
    }

    public void OnClickBtnLetter()
    {
        if (IsWritten)
        {
            UIManager.Instance.Show(E_UIType.LetterUI, new UIParamLetterData(_baseActor, _level));
        }
        else
        {
            _lockAction?.Invoke(_level);
        }
    }
}
