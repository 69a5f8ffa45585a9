namespace Message;

public readonly record struct MailBoxGetMailList : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MailGetMailList;
}
