public partial class WASServerClient
{
    /// <summary>Asks for a new session, before everything else that waits.</summary>
    public void UpdateSession(Action? onReturnComplete) => UpdateSession(onReturnComplete, null);

    private void UpdateSession(Action? onReturnComplete, Action? onFail)
    {
        SendWasPacket(ServerAPI.NEW_SESSION, new NewSession(), Renewed, Failed, first_queue: true);

        void Renewed(Parsed reply)
        {
            _sessionId = reply["session_id"].Text(_sessionId);
            onReturnComplete?.Invoke();
        }

        bool Failed(Parsed? reply)
        {
            onFail?.Invoke();
            return false;
        }
    }

    /// <summary>The expired request goes out again with the new session, before all others. Once: a second refusal means that the login is lost.</summary>
    internal void Renew(WASPacket expired)
    {
        if (expired.IsRenewed || expired.GetServerAPI() == ServerAPI.NEW_SESSION)
        {
            _bLogin = false;
            _sessionId = "";
            Fail(expired);
            return;
        }

        expired.IsRenewed = true;
        UpdateSession(() => SendWasPacket(expired), () => Fail(expired));
    }
}
