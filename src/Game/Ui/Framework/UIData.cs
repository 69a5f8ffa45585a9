/*
 * Carries what a screen needs from its opening to its close: UIBase.InitUI keeps the request, the
 * opening and closing steps invoke its callbacks, and Remove empties it at the end.
 */
namespace UI;

/// <summary>One request to open a screen.</summary>
public sealed class UIData(E_UIType uiType, UIParam? uiDataParamObject = null)
{
    public readonly E_UIType uiType = uiType;
    public UIParam? uiDataParamObject = uiDataParamObject;

    /// <summary>The screen moves below this object when it is set.</summary>
    public SceneObject? parentTr;

    /// <summary>
    /// Skipped when the screen is shown again while still opening; the newer request's
    /// callBackOpenEnd then runs.
    /// </summary>
    public Action<UIBase>? callBackOpenStart;
    public Action<UIBase>? callBackOpenEnd;
    public Action<UIBase>? callBackCloseStart;
    public Action<UIBase>? callBackCloseEnd;

    public UIData(E_UIType uiType, SceneObject parent, UIParam? param) : this(uiType, param) => parentTr = parent;

    public UIData(E_UIType uiType, Action<UIBase>? onOpenStart, Action<UIBase>? onOpenEnd, Action<UIBase>? onCloseStart, Action<UIBase>? onCloseEnd)
        : this(uiType, null, onOpenStart, onOpenEnd, onCloseStart, onCloseEnd) { }

    public UIData(
        E_UIType uiType, UIParam? param, Action<UIBase>? onOpenStart, Action<UIBase>? onOpenEnd, Action<UIBase>? onCloseStart, Action<UIBase>? onCloseEnd)
        : this(uiType, param)
    {
        (callBackOpenStart, callBackOpenEnd) = (onOpenStart, onOpenEnd);
        (callBackCloseStart, callBackCloseEnd) = (onCloseStart, onCloseEnd);
    }

    /// <summary>
    /// OnCloseEnd calls this after callBackCloseEnd, unless that callback has reopened the screen.
    /// Only uiType survives, so showing the same request again passes no parameter, parent or
    /// callbacks.
    /// </summary>
    public void Remove()
    {
        (uiDataParamObject, parentTr) = (null, null);
        callBackOpenStart = callBackOpenEnd = callBackCloseStart = callBackCloseEnd = null;
    }
}
