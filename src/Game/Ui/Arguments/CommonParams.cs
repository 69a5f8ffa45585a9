/*
 * Carries typed arguments to screens, one small UIParam class for each shape of data. The classes
 * only hold what the caller passes in; whoever receives one reads its fields and runs its
 * callbacks.
 */
namespace UI;

public sealed class UIParamString(string? value = null) : UIParam
{
    public string? value = value;

    /// <summary>
    /// Lets the parameter stand where a string is expected. The wrapped value may be null, but
    /// converting a null parameter throws.
    /// </summary>
    public static implicit operator string?(UIParamString from) => from.value;
}

public sealed class UIParamUInt(uint value = 0) : UIParam
{
    public uint value = value;

    public static implicit operator uint(UIParamUInt from) => from.value;
}

public sealed class UIParamUIBase(UIBase uibase) : UIParam
{
    public UIBase uibase = uibase;
}

public sealed class UIParamTransform(SceneObject baseTr, Action? callAction) : UIParam
{
    public SceneObject baseTr = baseTr;
    /// <summary>
    /// May be null, so check before invoking; the same holds for the other callbacks here.
    /// </summary>
    public Action? callAction = callAction;
}

/// <summary>The screen to go back to.</summary>
public sealed class UIParamPreMenuType(E_UIType uiType) : UIParam
{
    public E_UIType uiType = uiType;
}

public sealed class UIParamLoading(Color loadingBgColor) : UIParam
{
    public Color loadingBgColor = loadingBgColor;
}

/// <summary>A question with one or two buttons.</summary>
public sealed class UIParamCommonData(
    string title, string desc, bool isOneButton, string confirmName, string cancelName, Action? onReturnConfirm, Action? onReturnCancel) : UIParam
{
    public string Title = title;
    public string Desc = desc;
    public string ConfirmName = confirmName;
    public string CancelName = cancelName;
    public bool IsOneButton = isOneButton;
    /// <summary>
    /// Black at 30% opacity unless the caller sets the field after construction, as the constructor
    /// does not take it.
    /// </summary>
    public Color _backColor = Color.Black.WithAlpha(0.3f);
    public Action? onReturnConfirm = onReturnConfirm;
    public Action? onReturnCancel = onReturnCancel;
}

public sealed class SystemMessageUIData(string context, Action? closeAction) : UIParam
{
    public string context = context;
    public Action? closeAction = closeAction;

    /// <summary>Otherwise it says why something cannot be done, and sounds like that.</summary>
    public bool IsGoodNews { get; init; }
}
