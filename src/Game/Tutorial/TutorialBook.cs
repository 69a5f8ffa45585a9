namespace Stillwater.Tutorial;

/// <summary>The pages of the tutorial. A book without pages is read to its end.</summary>
public class TutorialBook : Component
{
    public bool IsClearAllTutorial => true;

    public bool IsCloseUI => true;

    /// <returns>Whether a page is due.</returns>
    public bool CheckStartTutorial(bool startTutorialImmediately) => false;

    /// <summary>Whether this page runs.</summary>
    public bool IsTutorialOn(int tutorialId) => false;
}
