using Brambleworks;

/// <summary>
/// The bus: whoever changes something shared posts a message, whoever shows it has subscribed to its code. A message that nobody hears costs nothing.
/// A handler's failure passes to the poster on purpose: the handlers after it are not called.
/// </summary>
public class MessageManager : Singleton<MessageManager>
{
    private readonly MessageQueue[] m_MessageQueue = InitMessageQ();

    /// <summary>The same handler twice is called twice.</summary>
    public void AddMessageEvent(eMESSAGE_CODE eCode, Action<IMessage> action)
    {
        var events = Events(eCode);
        events.TryGetValue(eCode, out var handlers);
        events[eCode] = handlers + action;
    }

    /// <summary>Removes the latest subscription of a handler with the same target and method.</summary>
    public void RemoveMessageEvent(eMESSAGE_CODE eCode, Action<IMessage> action)
    {
        var events = Events(eCode);
        if (!events.TryGetValue(eCode, out var handlers))
        {
            return;
        }

        if (handlers - action is { } left)
        {
            events[eCode] = left;
        }
        else
        {
            events.Remove(eCode);
        }
    }

    public void RemoveMessageEvent(eMESSAGE_CODE eCode) => Events(eCode).Remove(eCode);

    /// <param name="message">Every handler gets this one object.</param>
    /// <param name="bDelayMessage">Delivered by the next frame's step; otherwise before this returns.</param>
    public void PostMessage(IMessage message, bool bDelayMessage)
    {
        var queue = m_MessageQueue[(int)message.GetCate()];
        if (bDelayMessage)
        {
            queue.queMessage.Enqueue(message);
        }
        else
        {
            queue.Deliver(message);
        }
    }

    /// <summary>Forgets every subscription and every waiting message, so that nothing of a scene that is gone is called again.</summary>
    public void RemoveAllEvent()
    {
        foreach (var queue in m_MessageQueue)
        {
            queue.queMessage.Clear();
            queue.dicMessageEvent.Clear();
        }
    }

    protected override void OnUpdate()
    {
        foreach (var queue in m_MessageQueue)
        {
            while (queue.queMessage.TryDequeue(out var message))
            {
                queue.Deliver(message);
            }
        }
    }

    private static MessageQueue[] InitMessageQ()
    {
        var queues = new MessageQueue[(int)eMESSAGE_CATE._Max_];
        for (var i = 0; i < queues.Length; i++)
        {
            queues[i] = new MessageQueue();
        }

        return queues;
    }

    private Dictionary<eMESSAGE_CODE, Action<IMessage>> Events(eMESSAGE_CODE code) => m_MessageQueue[(int)code >> 16].dicMessageEvent;

    /// <summary>One category.</summary>
    private sealed class MessageQueue
    {
        public readonly Queue<IMessage> queMessage = [];

        /// <summary>Combined delegates never change: a delivery goes on with the handlers that it began with, whoever subscribes or leaves meanwhile.</summary>
        public readonly Dictionary<eMESSAGE_CODE, Action<IMessage>> dicMessageEvent = [];

        public void Deliver(IMessage message)
        {
            if (dicMessageEvent.TryGetValue(message.GetCode(), out var handlers))
            {
                handlers(message);
            }
        }
    }
}
