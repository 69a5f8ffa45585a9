/*
 * Switches between three panels through ShowOnly: none after Init, the question on opening, then
 * the review or the letter as the player chooses. The last button of either path opens the market
 * page or the letter and closes the popup. The top bar and the menu are hidden in OnOpenStart and
 * come back in OnCloseEnd, so a change to one of these methods needs its counterpart in the other.
 */
using UI;

/// <summary>Asks whether the player likes it here, and leads to a review or to a letter.</summary>
public class ReviewPopupUI : UIBase
{
    internal SceneObject _objNormal = null!;
    internal SceneObject _objReveiw = null!;
    internal SceneObject _objSuggestion = null!;

    public override void Init() => ShowOnly(null);

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        UIManager.Instance.HideTopUI();
        UIManager.Instance.HideUI(E_UIType.MenuUI, false);
        ShowOnly(_objNormal);
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        UIManager.Instance.ShowTopUI(true);
        UIManager.Instance.ShowUI(E_UIType.MenuUI);
    }

    public void OnClickOpenReveiw() => ShowOnly(_objReveiw);

    public void OnClikcOpenSuggestion() => ShowOnly(_objSuggestion);

    public void OnClickRevew()
    {
        Pages.Open(ServerInfo.Instance.GetMarketURL());
        Close();
    }

    public void OnClickSuggestion()
    {
        DefsFunc.SendToEmailCS(Localization.Instance.GetLocalText("local_review_suggestion"));
        Close();
    }

    private void ShowOnly(SceneObject? panel)
    {
        _objNormal.Active = panel == _objNormal;
        _objReveiw.Active = panel == _objReveiw;
        _objSuggestion.Active = panel == _objSuggestion;
        // Null stands for no panel: all three go dark above and the list here is empty, so nothing
        // restarts.
        foreach (var tween in panel?.AllBelow<TweenPart>() ?? [])
        {
            tween.Restart();
        }
    }
}
