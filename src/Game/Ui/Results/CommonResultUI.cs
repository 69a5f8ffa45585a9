/*
 * Presents one result: _Init shows the panel of its kind, fills in the text, turns the camera to
 * the target and starts two timers, one for the power-up notice and one for the buttons. The back
 * key is blocked until the buttons appear. Leaving by Close or for the picture goes through Leave,
 * which stops both timers and lifts that block. OnClickBtnConfirm then uses the stored result for
 * the rewards.
 */
using UI;

/// <summary>Celebrates something new in the world: the camera looks at it, and after a moment the player may go on.</summary>
public partial class CommonResultUI : UIBase
{
    /// <summary>By <see cref="TargetViewTargetType"/>.</summary>
    internal CommonResultUI_Base?[] _commonResultUI_Bases = [];
    internal Label _descriptionText = null!;
    internal SceneObject _bottomButtonGroup = null!;

    /// <summary>To the camera. A lesson has another way.</summary>
    internal SceneObject _pictureButton = null!;

    /// <summary>
    /// Kept after closing: an opening without an argument still needs it when the player confirms.
    /// </summary>
    private UIParamCommonBaseResultData? _commonResultData;
    private Sequence? _powerUpSequence;
    private Sequence? _bottomSequence;
    private TweenPart[]? _bottomTweens;

    public override void Init() { }

    public override void Remove() { }

    /// <summary>Without an argument it shows again what it showed before.</summary>
    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        if (data is UIParamCommonBaseResultData result)
        {
            // Stored before _Init, whose delayed power-up reads the field and not the argument.
            _commonResultData = result;
            _Init(result);
        }
    }

    public override void Close()
    {
        Leave();
        UIManager.Instance.CheckTutorial();
        base.Close();
    }

    public override bool BackKey()
    {
        // Does the same as the button except for Close, which is left to the base method.
        OnClickBtnConfirm(true);
        return base.BackKey();
    }

    /// <summary>The card comes back after the picture. Until then no lesson begins.</summary>
    public void OnClickBtnPicture()
    {
        Leave();
        base.Close();
        UIManager.Instance.Show(E_UIType.PictureUI, new UIParamPictureData(PicturePathInType.CommonResult));
    }

    private void Leave()
    {
        _powerUpSequence?.Kill();
        _bottomSequence?.Kill();
        // The block is normally lifted by the timer killed just above. Without this line, leaving
        // early would keep the back key dead on the next screens.
        UIManager.Instance.SetBlockBackButton(false);
    }

    private void _Init(UIParamCommonBaseResultData result)
    {
        for (var i = 0; i < _commonResultUI_Bases.Length; i++)
        {
            // A kind without a panel may have an empty place in the list, but the kind being shown
            // must have one, as it is used unchecked below.
            if (_commonResultUI_Bases[i] is { } other)
            {
                other.Object.Active = i == (int)result.targetType;
            }
        }

        var panel = _commonResultUI_Bases[(int)result.targetType]!;
        panel.Init(result);
        _descriptionText.Text = result.description;
        _bottomButtonGroup.Active = false;
        _ShowPowerUp(panel.GetPowerUpDelayTime);
        _ShowBottomButton(panel.GetBottomButtonOpenDelayTime);
        if (result.targetTr is { } target)
        {
            CameraManager.Instance.targetViewController.StartOffsetTargetView(result.targetType, target, result.targetOffset);
        }

        // For a new travel area this call is skipped. For the others the list is handed over with
        // the effect off, and the icons fly when the player confirms.
        if (result.targetType != TargetViewTargetType.Travel)
        {
            DefsFunc.GetRewardList(result.rewardList, bNotEffect: true, bAfterEffectAcquire: true);
        }

        // Comes last because it measures the text, which has to be set and its panel shown by
        // then.
        ShowDescription();
    }

    /// <summary>Until the buttons are there, Escape does nothing.</summary>
    private void _ShowBottomButton(float delay)
    {
        _bottomSequence?.Kill();
        UIManager.Instance.SetBlockBackButton(true);
        // Collected at the first result and used again for later ones. They are put back to their
        // start while the group is hidden, so the buttons do not flash in their final place.
        _bottomTweens ??= [.. _bottomButtonGroup.AllBelow<TweenPart>()];
        _bottomTweens.ToStart();

        _bottomSequence = this.Sequence().Interval(delay).Call(() =>
        {
            // Asked when the delay is over, not at the opening, since a tutorial may have begun or
            // ended meanwhile.
            _pictureButton.Active = !UIManager.Instance.IsTutorialOn;
            _bottomButtonGroup.Active = true;
            _bottomTweens.Restart();

            UIManager.Instance.SetBlockBackButton(false);
        });
    }

    private void _ShowPowerUp(float delay)
    {
        // A timer left from the result before would otherwise announce its power-up over this one.
        _powerUpSequence?.Kill();
        _powerUpSequence = this.Sequence().Interval(delay).Call(() =>
        {
            var constants = CSVDataManager.Instance.constantData;
            switch (_commonResultData)
            {
                // A traveler raises gold and hearts by the same share, so two notices open. A
                // landmark raises only gold, and only when it levelled up or its table row has
                // is_gatcha. Other results, such as a travel area, match no case and show nothing.
                case { targetType: TargetViewTargetType.Traveler }:
                    Grown("Money_gold", "local_powerup_gold", constants.product_bonus_scale_by_tourist_count, false);
                    Grown("Money_heart", "local_powerup_heart", constants.product_bonus_scale_by_tourist_count, false);
                    break;
                case UIParamCommonResultLandmarkLevelUp { targetType: TargetViewTargetType.LandMark } landmark
                    when landmark.isLevelUp || landmark.LandMarkElement.tableData.is_gatcha:
                    Grown("Money_gold", "local_powerup_gold", constants.product_bonus_scale_by_envirionment_level, true);
                    break;
            }
        });

        static void Grown(string icon, string key, float share, bool forced) =>
            UIManager.Instance.OpenPowerUP(icon, Localization.Instance.GetLocalText(key), DefsString.Growth(share), forced);
    }
}
