/// <summary>The layer of speech bubbles. Travelers keep their thoughts to themselves: it hears everything and shows nothing.</summary>
public class DialogueUI : BaseWorldPositionUI
{
    protected override void _Remove() => _graphicPool?.RemoveAll();

    protected override void _InitEvent() => MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ActorDialogue, _OnActorDialogue);

    protected override void _RemoveEvent()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ActorDialogue, _OnActorDialogue);
        }
    }

    private void _OnActorDialogue(IMessage message) { }
}
