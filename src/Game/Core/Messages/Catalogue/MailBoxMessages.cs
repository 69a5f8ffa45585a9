/*
 * Carries mailbox events. The codes are named differently from the records: subscribe to
 * MailGetReward, but cast to MailBoxGetReward.
 */
namespace Message;

public readonly record struct MailBoxGetMailList : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MailGetMailList;
}

public readonly record struct MailBoxGetReward(ServerMailInfo mialInfo) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MailGetReward;
}

public readonly record struct MailBoxMailRemove(ServerMailInfo removeMailInfo) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MailRemove;
}
