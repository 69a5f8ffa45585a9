/// <summary>A first hint. It is gone for good once the player has seen the screen that it speaks of.</summary>
public class TipUI : Component
{
    private const string QuestGuideSetting = "QuestGuide";

    internal E_UIType checkUI;

    /// <summary>For the guide: the one that the quests open. Hints of other guides stay.</summary>
    internal bool isFromQuest;

    /// <summary>For the camera: the step that the hint speaks of.</summary>
    internal PictureStateType pictureUIType;

    protected override void OnEnabled()
    {
        var seen = checkUI switch
        {
            E_UIType.GuidePopUpUI => isFromQuest ? QuestGuideSetting : null,
            E_UIType.PictureUI => pictureUIType.ToString(),
            _ => checkUI.ToString(),
        };
        if (seen is not null && Host.Current.Stores.Plain.Get(seen, 0) == 1)
        {
            Object.Destroy();
        }
    }
}
