/// <summary>Invites to write a letter.</summary>
public class SuggestionPopupUI : UIBase
{
    public override void Init() { }

    public override void Remove() { }

    public void OnClickSuggestion()
    {
        // Uses the same text key as the letter in ReviewPopupUI, so a new wording reaches both.
        DefsFunc.SendToEmailCS(Localization.Instance.GetLocalText("local_review_suggestion"));
        Close();
    }
}
