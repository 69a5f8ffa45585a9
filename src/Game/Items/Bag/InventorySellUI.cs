/*
 * Shows the accessories picked for sale with their total price, and starts the sale. Counts and
 * price are read from AccessoryHandler; the slots change when the add, remove and complete
 * messages arrive. Init starts the listening and leaves the panel hidden, Open and Close animate
 * it, and Remove returns the slots and stops the listening.
 */
using Brambleworks;
using Message;

/// <summary>What is to be traded for gold, and for how much. One press trades all of it.</summary>
public class InventorySellUI : Component
{
    // Icons that fly to the counter.
    private const int Icons = 5;

    // Seconds.
    private const double Moment = 0.1;

    internal UIObjectPool _slotPool = null!;
    internal SceneObject _container = null!;
    internal SceneObject _objSellButton = null!;
    internal Label _sellPrice = null!;

    /// <summary>Said while nothing is chosen.</summary>
    internal SceneObject? _emptyObj;

    /// <summary>Of the price: at rest, and for a moment when it changes.</summary>
    internal Color _normalColor = Color.White, _motionColor = Color.White;

    /// <summary>
    /// Slots on show by item id. An entry goes as soon as its count is zero, while the slot still
    /// plays its closing motion, so the same id added again in that time gets another slot.
    /// </summary>
    private readonly Dictionary<int, InventorySellSlot> _listActive = [];
    private TweenPart[] _sellOpenTween = [], _sellCloseTween = [];
    private Sequence? _seq, _openSeq;
    private bool _bOpen;

    private static AccessoryHandler Clothes => InventoryController.Instance.AccessoryHandler;

    public void Init()
    {
        if (_sellOpenTween.Length == 0)
        {
            (_sellOpenTween, _sellCloseTween) = (Tweens("Open"), Tweens("Close"));
        }

        // A closing still under way would otherwise return the slots and hide the panel later,
        // after a new opening.
        _seq?.Kill();
        (Object.Active, _bOpen) = (false, false);
        Listen(MessageManager.Instance.AddMessageEvent);

        // Those of the things on it are their own.
        TweenPart[] Tweens(string id) => [.. Object.FindTweens(id).Where(static motion => motion.Object.GetAbove<InventorySellSlot>() is null)];
    }

    public void Remove()
    {
        ReturnAll();
        Listen(MessageManager.Instance.RemoveMessageEvent);
    }

    public void Open()
    {
        if (_bOpen)
        {
            return;
        }

        _bOpen = true;
        // The pending end of a Close would switch the panel off again after this.
        _seq?.Kill();
        Object.Active = true;
        Refresh();
        _sellOpenTween.Restart();
    }

    public void Close()
    {
        if (!_bOpen)
        {
            return;
        }

        // Falls at once and not after the motion, so a second Close does nothing and Open works in
        // the meantime.
        _bOpen = false;
        _sellCloseTween.Restart();
        // The slots stay until the closing motion has run, so the panel does not empty before the
        // player's eyes.
        _seq = this.Sequence().Interval(_sellCloseTween.Length()).Call(() =>
        {
            ReturnAll();
            Object.Active = false;
        });
    }

    public void ClickSellAccItem()
    {
        if (Clothes.GetSellCount() > 0)
        {
            // Comes before the sale, so the price is that of the list about to be sold.
            MessageSender.Instance.MoneyAcquireIconEffect(E_MoneyType.Gold, Clothes.SellPrice(), _objSellButton.Position, Icons, false, true, false);
            Clothes.SellAccItem();
        }
    }

    /// <summary>
    /// Takes either the manager's add or its remove method, so both sides work through the same
    /// handlers. A new message belongs here.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.AccessoryAddSell, _OnAccessoryAddSell);
        how(eMESSAGE_CODE.AccessoryRemoveSell, _OnAccessoryRemoveSell);
        how(eMESSAGE_CODE.AccessorySellComplete, _OnAccessorySellComplete);
    }

    private void _OnAccessoryAddSell(IMessage message)
    {
        var (id, count) = (AccessoryAddSell)message;
        // Only the first copy makes a slot: count 1 creates it, count 2 finds it and changes the
        // number. If the accessory is unknown, slot stays null and only the total is refreshed.
        if (!_listActive.TryGetValue(id, out var slot) && InventoryController.Instance.GetAccessoryItem(id) is { } accessory)
        {
            _listActive[id] = slot = _slotPool.GetObject<InventorySellSlot>(_container);
            // Needed before the count can fall to zero, since the slot uses this callback to go
            // back to the pool.
            slot.Init(_slotPool.ReturnObject);
            slot.SetData(accessory);
        }

        slot?.SetCount(count);
        Refresh();
        Pulse();
    }

    private void _OnAccessoryRemoveSell(IMessage message)
    {
        var (id, count) = (AccessoryRemoveSell)message;
        if (_listActive.TryGetValue(id, out var slot))
        {
            slot.SetCount(count);
            if (count == 0)
            {
                // It gives itself back when it has gone.
                _listActive.Remove(id);
            }
        }

        Refresh();
        // Refresh has just hidden the button when nothing is left, so there is nothing to pulse.
        if (Clothes.GetSellCount() > 0)
        {
            Pulse();
        }
    }

    private void _OnAccessorySellComplete(IMessage message)
    {
        ReturnAll();
        Refresh();
    }

    private void ReturnAll()
    {
        _slotPool.ReturnAll();
        _listActive.Clear();
    }

    private void Refresh()
    {
        var isEmpty = Clothes.GetSellCount() == 0;
        _sellPrice.Text = NumericalFormatter.Format(Clothes.SellPrice());
        _objSellButton.Active = !isEmpty;
        _emptyObj?.Active = isEmpty;
    }

    private void Pulse()
    {
        // A killed sequence can leave the colour halfway, hence the reset before the next one. Two
        // steps of 0.1 last as long as the punch, 0.2 seconds.
        _openSeq?.Kill();
        _sellPrice.Color = _normalColor;
        _openSeq = this.Sequence().Append(_sellPrice.ColorTo(_motionColor, Moment)).Append(_sellPrice.ColorTo(_normalColor, Moment));
        _objSellButton.Punch(0.1, Moment * 2);
    }
}
