/// <summary>What floats over the island: the ways to the Carpenter and to the bell, and the price of more island.</summary>
public class DecoHudUI : BaseWorldPositionUI
{
    internal DecoPlaceOpenUI _decoPlaceOpenUI = null!;

    /// <summary>
    /// One button for each standing piece that passes the test in Add. A piece that leaves the
    /// ground is found here again by its Idx.
    /// </summary>
    private readonly List<DecoObjectFuncUI_Slot> _slots = [];
    private DecoPlaceData? _next;

    private static DecoObjectController Island => DecoObjectController.Instance;

    public override void Execute(float fElapsed)
    {
        // While the island is not open for custom work, neither the buttons nor the price panel
        // are moved on.
        if (!Island.IsCustomOpen)
        {
            return;
        }

        // While it drifts in, everything on it does, and nobody offers more of it.
        base.Execute(fElapsed);
        // Decided anew on each pass, so ShowNextPlace only has to set _next: the panel appears
        // once the island has arrived and goes when no further place is left.
        _decoPlaceOpenUI.Object.Active = _next is not null && Island.HasArrived;
        if (_decoPlaceOpenUI.Object.Active)
        {
            _decoPlaceOpenUI.Execute(fElapsed);
        }
    }

    protected override void _Init()
    {
        // Pieces that stand already are gathered here. Those built later come one by one through
        // the BuildDecoObject message.
        foreach (var element in Island.DecoObjectInventory.GetDicDecoElements().Values)
        {
            Add(element);
        }

        ShowNextPlace();
    }

    protected override void _InitEvent() => Listen(MessageManager.Instance.AddMessageEvent);

    protected override void _RemoveEvent()
    {
        // At shutdown the manager may be gone before this page, and then there is nothing left to
        // sign off from.
        if (MessageManager.CheckInstance)
        {
            Listen(MessageManager.Instance.RemoveMessageEvent);
        }
    }

    /// <summary>
    /// Takes the manager's add or its remove method, so that signing on and off go through one list
    /// and cannot drift apart.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.BuildDecoObject, _OnBuildDecoObject);
        how(eMESSAGE_CODE.UnBuildDecoObject, _OnUnBuildDecoObject);
        how(eMESSAGE_CODE.OpenCustomizePlace, _OpenCustomizePlace);
    }

    private void _OnBuildDecoObject(IMessage message) => Add(Island.DecoObjectInventory.GetDecoObjectElement(((Message.BuildDecoObject)message).DecoIdx));

    private void _OnUnBuildDecoObject(IMessage message)
    {
        // Many pieces have no button, so finding none is an ordinary outcome.
        if (_slots.Find(slot => slot.Element?.Idx == ((Message.UnBuildDecoObject)message).DecoIdx) is { } slot)
        {
            _slots.Remove(slot);
            _ReturnGraphicSlot(slot);
        }
    }

    private void _OpenCustomizePlace(IMessage message) => ShowNextPlace();

    private void Add(DecoObjectElement? element)
    {
        // Takes only a standing piece of the Npc category whose function is something other than
        // Deco. An unknown index arrives as null and fails the same pattern.
        if (element is { IsBuild: true, TableData: { parts: DecoObjectType.Npc, func_type: not DecoObjectFuncType.Deco } })
        {
            var slot = _GetGraphicSlot<DecoObjectFuncUI_Slot>();
            slot.SetElement(element);
            _slots.Add(slot);
        }
    }

    private void ShowNextPlace()
    {
        // With nothing to offer, _next becomes null and SetInfo is left out. The panel keeps its
        // old price, but Execute hides it.
        _next = Island.IsCustomOpen ? Island.GetNextPlaceData() : null;
        if (_next is not null)
        {
            _decoPlaceOpenUI.SetInfo(_next);
        }
    }
}
