/*
 * Gives each open area a ring and puts one price, _openUI, over the next area to be had. _Init
 * places what is open already, and messages do the rest: an area that appears gets its ring and
 * moves the price on, and a change of gold refreshes the price. Once no next area is left,
 * _bAllOpenState is set, and from then on neither Execute nor TravelOpenUIActive touches the
 * price.
 */
using Message;

/// <summary>Over every open area a ring that fills until its gold comes, and over the next area its price.</summary>
public class TravelStatusUI : BaseWorldPositionUI
{
    internal TravelStatusUI_Open _openUI = null!;

    private bool _bAllOpenState;

    public override void Execute(float fElapsed)
    {
        base.Execute(fElapsed);
        if (!_bAllOpenState)
        {
            // The price is a field of its own and not a slot from _GetGraphicSlot, so it gets its
            // frame from here.
            _openUI.Execute(fElapsed);
        }
    }

    protected override void _Init()
    {
        foreach (var element in TravelAreaController.Instance.GetTravelList())
        {
            if (element.IsOpen())
            {
                _GetGraphicSlot<TravelStatusUI_GraphicSlot>().Init(element);
            }
        }

        _UpdateOpenAbleInfo();
    }

    protected override void _Remove() => _graphicPool?.RemoveAll();

    protected override void _InitEvent()
    {
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    protected override void _RemoveEvent()
    {
        if (MessageManager.CheckInstance)
        {
            Listen(MessageManager.Instance.RemoveMessageEvent);
        }
    }

    /// <summary>The price stands over the first area that is for sale.</summary>
    private void _UpdateOpenAbleInfo()
    {
        if (TravelAreaController.Instance.GetNextTravelElement() is { } next)
        {
            _openUI.SetInfo(next);
        }
        else
        {
            _bAllOpenState = true;
            _openUI.Object.Active = false;
        }
    }

    /// <summary>
    /// One list serves both ways: the caller passes the method that adds or the one that removes,
    /// so a message entered here is subscribed and released alike.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.TravelObjectAppear, _OnTravelObjectAppear);
        how(eMESSAGE_CODE.ChangeGold, _OnChangeGold);
        how(eMESSAGE_CODE.TravelOpenUIActive, _OnTravelOpenUIActive);
    }

    private void _OnTravelObjectAppear(IMessage message)
    {
        // An id that finds no area, or one that is not open, gets no ring and leaves the price
        // where it is.
        if (TravelAreaController.Instance.GetTravelElement(((TravelObjectAppear)message).id) is { } element && element.IsOpen())
        {
            _GetGraphicSlot<TravelStatusUI_GraphicSlot>().Init(element);
            _UpdateOpenAbleInfo();
        }
    }

    private void _OnChangeGold(IMessage message) => _openUI.OnUpdateInfo();

    private void _OnTravelOpenUIActive(IMessage message)
    {
        if (!_bAllOpenState)
        {
            _openUI.Object.Active = ((TravelOpenUIActive)message).bActive;
        }
    }
}
