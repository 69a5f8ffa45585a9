using Stillwater.Tutorial;

/// <summary>The screen that leads through the first steps. No page is written yet, so it never has anything to say.</summary>
public class TutorialUI : UIBase
{
    internal TutorialBook tutorialBook = new();

    /// <summary>Hearts of the lesson about them wait to be touched.</summary>
    public bool blockAutoProduce { get; set; }

    /// <summary>Seconds between two hearts of that lesson.</summary>
    public float autoProduceDelay { get; set; } = 5;

    public override void Init() { }

    public override void Remove() { }

    /// <summary>The page that runs, -1 for none.</summary>
    public int GetCurrrentTutorialId() => -1;

    public bool CheckDecoTutorialOn() => false;

    public bool CanTouchTargetInTutorial(int actorId) => true;

    public void CloseAnotherUI(List<E_UIType>? exceptUIList, List<E_UIType>? hideUIList, bool forceToHide) { }
}
