/// <summary>A price button that is used once a click.</summary>
public partial class UpgradeButton_Click : BaseUpgradeButton, IPointerDown, IPointerUp, IPointerClick
{
    public void OnPointerDown(PointerData data)
    {
        _buttonScale?.PlayEndTween();
        _buttonColor?.DoStateTransition(PressState.Pressed, true);
    }

    public void OnPointerUp(PointerData data)
    {
        _buttonScale?.PlayStartTween();
        _buttonColor?.DoStateTransition(PressState.Normal, true);
    }

    /// <summary>
    /// The look follows any pointer button, payable or not, but only a primary click on a payable
    /// price goes on to the upgrade, and the sound plays after it.
    /// </summary>
    public void OnPointerClick(PointerData data)
    {
        if (data.Button == PointerButton.Primary && IsUpgradeAble())
        {
            _OnUpgrade();
            _buttonSound?.PlaySound();
        }
    }
}
