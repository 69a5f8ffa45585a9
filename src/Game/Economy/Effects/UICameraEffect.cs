/*
 * Plays bursts from pooled templates in answer to two messages. Init registers the templates with
 * the pool, and Show then spawns a copy and puts it under this layer. A gain's burst is placed
 * once in the layer's own units, while a heart's effect is given a world position as its target.
 */
using Message;

/// <summary>The layer for bursts: where a gain begins its flight, and where a heart was picked up.</summary>
public partial class UICameraEffect : UIBase
{
    // Of each burst, made ahead.
    private const int Ready = 5;

    internal BaseObject _goldObject = null!, _heartObject = null!, _ticketObject = null!, _rubyObject = null!;

    /// <summary>For a normal and for a big heart.</summary>
    internal WorldTargetDurableEffect _heartEffect01 = null!, _heartEffect02 = null!;

    public override void Init()
    {
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireIconEffect, _OnMoneyAcquireIconEffect);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.HeartTouchEffect, _OnHeartTouchEffect);
        foreach (var template in new[] { _goldObject, _heartObject, _ticketObject, _rubyObject, _heartEffect01, _heartEffect02 })
        {
            // Has to be done for each template that Show may later be asked to spawn.
            InstancePoolManager.Instance.BaseRegistPool(template, Ready, 1);
        }
    }

    public override void Remove()
    {
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MoneyAcquireIconEffect, _OnMoneyAcquireIconEffect);
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.HeartTouchEffect, _OnHeartTouchEffect);
    }

    private void _OnMoneyAcquireIconEffect(IMessage message)
    {
        var gain = (MoneyAcquireIconEffect)message;
        // A gain of zero or less, or a kind of money without a template, shows no burst.
        if (gain.value > 0 && Burst(gain.moneyType) is { } template)
        {
            // The message says whether its start is already in layer units; otherwise it is
            // converted here. Only X and Y are used.
            var start = gain.isNotConvertStartPosition ? gain.vStartPosition : Object.ToLocal(gain.vStartPosition);
            Show(template).Object.Rect!.AnchoredPosition = new Vector2(start.X, start.Y);
        }
    }

    private void _OnHeartTouchEffect(IMessage message)
    {
        var touch = (HeartTouchEffect)message;
        // The scale comes from the maker: 1 picks the first template, 2 the second.
        var effect = (WorldTargetDurableEffect)Show(touch.scale > 1 ? _heartEffect02 : _heartEffect01);
        effect.SetTargetPosition(touch.vStartPosition);
        // Run with no time elapsed, after the target is set, so the effect has been stepped once
        // before its first regular frame.
        effect.Execute(0);
    }

    private BaseObject? Burst(E_MoneyType money) => money switch
    {
        E_MoneyType.Gold => _goldObject,
        E_MoneyType.Heart => _heartObject,
        E_MoneyType.Ruby => _rubyObject,
        E_MoneyType.Ticket => _ticketObject,
        _ => null,
    };

    private BaseObject Show(BaseObject template)
    {
        var effect = InstancePoolManager.Instance.Spawn<BaseObject>(template)!;
        effect.Object.SetParent(Object);
        return effect;
    }
}
