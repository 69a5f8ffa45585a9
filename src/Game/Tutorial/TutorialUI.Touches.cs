/// <summary>Which touches reach the screens. Nothing is switched off for it: ways that are closed are pale, and a touch beside the hand makes it nod.</summary>
public partial class TutorialUI
{
    // Of a way that is closed.
    private const float Pale = 0.4f;

    /// <summary>Screens, or parts of them, that take no touches.</summary>
    private readonly HashSet<SceneObject> _blocked = [];

    /// <summary>Tags of controls that take them all the same.</summary>
    private readonly HashSet<string> _free = [];

    /// <summary>Controls that take them, with all others of the same tag: whoever is to give something may choose what.</summary>
    private readonly HashSet<SceneObject> _freeObjects = [];
    private bool _isAllBlocked;

    public void BlockAllTouchs()
    {
        _isAllBlocked = true;
        Watch();
    }

    public void BlockTouchObj(E_UIType checkUIType) => Block(Screens.GetUI(checkUIType));

    /// <param name="checkUIType">The screen.</param>
    /// <param name="objTag">The part of it, with all that is on it.</param>
    public void BlockTouchObj(E_UIType checkUIType, string objTag) => Block(FindOn(checkUIType, objTag));

    /// <summary>The controls with this tag can be touched, but not what is on them.</summary>
    public void TouchOn(string objTag) => _free.Add(objTag);

    public void TouchOff(string objTag) => _free.Remove(objTag);

    public void ReturnAllTouchsOn()
    {
        _isAllBlocked = false;
        _blocked.Clear();
        _free.Clear();
        _freeObjects.Clear();
        if (Host.Current.Pointer.Guard == Guard)
        {
            Host.Current.Pointer.Guard = null;
        }

        ShowOpenWays();
    }

    /// <summary>What takes no touches looks so.</summary>
    internal void ShowOpenWays()
    {
        foreach (var way in Screens.menuUI?._ways ?? [])
        {
            way.Alpha = IsRefused(way.Object) ? Pale : 1;
        }
    }

    /// <summary>A touch that was not meant.</summary>
    public void OnPointerDown(PointerData data) => _showingGuideHandList.ForEach(static hand => hand.Nod());

    internal void Free(SceneObject control) => _freeObjects.Add(control);

    internal void TakeBack(SceneObject control) => _freeObjects.Remove(control);

    protected override void OnDestroyed()
    {
        // At the end of the game the screens have gone before.
        if (UIManager.CheckInstance)
        {
            ReturnAllTouchsOn();
        }
    }

    private void Block(SceneObject? part)
    {
        if (part is not null)
        {
            _blocked.Add(part);
            Watch();
        }
    }

    private void Watch() => Host.Current.Pointer.Guard = Guard;

    private SceneObject? Guard(SceneObject? over) => over is not null && IsRefused(over) ? Object : over;

    private bool IsRefused(SceneObject over)
    {
        if (IsLost || Tutor.AreOptionsOpen || over.GetAbove<UIBase>() is not { } screen || screen is TutorialUI or TitleUI or NarrationUI or GuidePopUpUI or CommonPopupUI)
        {
            return false;
        }

        if (over.Get<DecoCustomUI_JoyStick>() is { IsOverHand: true })
        {
            // Where a piece is to be put is for the player to say.
            return false;
        }

        // The control that the touch would reach.
        var control = (over.GetAbove<IPointerDown>() as Component)?.Object ?? over;
        if (_free.Contains(control.Tag) || _freeObjects.Any(free => free == control || control.Tag.Length > 0 && free.Tag == control.Tag) || over.GetAbove<WorldIconHeartSlot>() is not null || over.GetAbove<QuickMenuButton>() is not null)
        {
            return false;
        }

        for (var above = over; above is not null && !_isAllBlocked; above = above.Parent)
        {
            if (_blocked.Contains(above))
            {
                return true;
            }
        }

        return _isAllBlocked;
    }
}
