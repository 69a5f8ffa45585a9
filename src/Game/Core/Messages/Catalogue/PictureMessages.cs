/*
 * Carries the picture state and filter settings to subscribers.
 */
namespace Message;

public readonly record struct PictureStateUpdate(PictureStateType pictureStateType) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.PictureStateUpdate;
}

/// <summary>The callback runs when the filter is applied.</summary>
public readonly record struct PictureFilterSelect(FilterType filterType, bool isActive, Action? completeAction) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.PictureFilterSelect;
}

/// <summary>
/// One code serves all filter types, so a handler must look at filterType before it uses value,
/// which is not range-checked here.
/// </summary>
public readonly record struct PictureUpdateFilterValueControl(FilterType filterType, float value) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.PictureUpdateFilterValueControl;
}
