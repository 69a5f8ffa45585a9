namespace Stillwater.Tutorial;

public enum TutorialStartCondition { ClearTutorial, ClearQuest, CurrentQuest, OpenArea, HaveAccessory, OverIslandLevel }

/// <summary>One thing that must be so before a page begins.</summary>
public sealed class TutorialStartChecker
{
    public TutorialStartCondition condition;
    public int tutorialId, questId, currentQuestId, currentAreaId, accessoryId, overLevel;
}
