/*
 * Carries a text for one actor; EndDialogue may be null, so handlers check it before calling.
 */
using Brambleworks.Actor;

namespace Message;

public readonly record struct ActorDialogue(BaseActor Target, string Message, Action? EndDialogue, float WaitTime) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ActorDialogue;
}
