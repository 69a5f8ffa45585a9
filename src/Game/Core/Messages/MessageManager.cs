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
        if (!events.TryGetValue(eCode, out var listeners))
        {
            events[eCode] = listeners = new Listeners();
        }

        listeners.Add(action);
    }

    /// <summary>Removes the latest subscription of a handler with the same target and method.</summary>
    public void RemoveMessageEvent(eMESSAGE_CODE eCode, Action<IMessage> action)
    {
        if (Events(eCode).TryGetValue(eCode, out var listeners))
        {
            listeners.Remove(action);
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

    private Dictionary<eMESSAGE_CODE, Listeners> Events(eMESSAGE_CODE code) => m_MessageQueue[(int)code >> 16].dicMessageEvent;

    /// <summary>One category.</summary>
    private sealed class MessageQueue
    {
        public readonly Queue<IMessage> queMessage = [];

        public readonly Dictionary<eMESSAGE_CODE, Listeners> dicMessageEvent = [];

        public void Deliver(IMessage message)
        {
            if (dicMessageEvent.TryGetValue(message.GetCode(), out var listeners))
            {
                listeners.Tell(message);
            }
        }
    }

    /// <summary>A delivery goes on with the handlers that it began with, whoever subscribes or leaves meanwhile: then the others are a new list.</summary>
    private sealed class Listeners
    {
        private List<Action<IMessage>> _handlers = [];
        private bool _isTelling;

        public void Add(Action<IMessage> action) => Changeable().Add(action);

        public void Remove(Action<IMessage> action)
        {
            if (_handlers.LastIndexOf(action) is >= 0 and var at)
            {
                Changeable().RemoveAt(at);
            }
        }

        public void Tell(IMessage message)
        {
            var (handlers, wasTelling) = (_handlers, _isTelling);
            _isTelling = true;
            try
            {
                foreach (var handler in handlers)
                {
                    handler(message);
                }
            }
            finally
            {
                _isTelling = wasTelling && _handlers == handlers;
            }
        }

        private List<Action<IMessage>> Changeable()
        {
            if (_isTelling)
            {
                (_handlers, _isTelling) = ([.. _handlers], false);
            }

            return _handlers;
        }
    }
}
