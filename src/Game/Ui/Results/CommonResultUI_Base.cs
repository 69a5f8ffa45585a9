using UI;

/// <summary>What a result says about one kind of thing.</summary>
public class CommonResultUI_Base : Component
{
    internal Rect rectTransform = null!;
    internal Image _icon = null!;
    internal LocalFont _nameText = null!;

    // Seconds from the opening.
    internal float _powerUpDelayTime = 2;
    internal float _bottomButtonOpenDelayTime = 2;

    public float GetPowerUpDelayTime => _powerUpDelayTime;

    public float GetBottomButtonOpenDelayTime => _bottomButtonOpenDelayTime;

    public virtual void Init(UIParamCommonBaseResultData param)
    {
        var result = (UIParamCommonResultData)param;
        _icon.Sprite = result.icon ?? _icon.Sprite;
        _nameText.SetChangeLocalText(() => _nameText.text = result.name);
    }
}

/// <summary>A new place.</summary>
public class CommonResultUI_Travel : CommonResultUI_Base;

/// <summary>A sight.</summary>
public class CommonResultUI_LandMark : CommonResultUI_Base;

/// <summary>Somebody new, with what they like.</summary>
public class CommonResultUI_Traveler : CommonResultUI_Base
{
    internal HashTagController tagUIController = null!;

    public override void Init(UIParamCommonBaseResultData param)
    {
        base.Init(param);
        tagUIController.Init(((UIParamCommonResultData)param).hashTagList);
    }
}
