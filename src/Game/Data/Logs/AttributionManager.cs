using System.Globalization;
using Brambleworks;

/// <summary>Tells where players come from. No such service is connected: its events are lines in the log.</summary>
public class AttributionManager : SingletonMB<AttributionManager>
{
    /// <summary>"production" for players, "sandbox" for everybody who builds the game; empty while the service is off.</summary>
    public string Environment { get; private set; } = "";

    public bool IsEnabled => Environment.Length > 0;

    public void SimpleEvent(string token) => Log.Info($"Attribution {token}");

    public void TrackRevenueEvent(string token, double amount, string currency, string transactionId) =>
        Log.Info($"Attribution {token}: {amount.ToString(CultureInfo.InvariantCulture)} {currency}, {transactionId}");

    protected override void OnCreated()
    {
        if (Host.Current.Stage.Find<Main>() is { } main)
        {
            Environment = main.buildType == BuildType.Live ? "production" : "sandbox";
        }
    }
}
