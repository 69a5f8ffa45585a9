using System.Globalization;

/// <summary>Milestones of play. Nothing leaves the device: they are lines in the log. What a service is told before it is ready is lost.</summary>
public static class LogManager
{
    private static bool IsAnalyticsReady => PushNotiManager.Instance is { isInitServiceApp: true };

    public static void OnAnalyticsLogEvent(string eventName, string parameterName, string value)
    {
        if (IsAnalyticsReady)
        {
            Log.Info($"Milestone {eventName}, {parameterName}: {value}");
        }
    }

    public static void OnAnalyticsLogEvent(string eventName, string parameterName, long value) =>
        OnAnalyticsLogEvent(eventName, parameterName, value.ToString(CultureInfo.InvariantCulture));

    public static void OnAnalyticsLogEvent(string eventName, string parameterName, double value) =>
        OnAnalyticsLogEvent(eventName, parameterName, value.ToString(CultureInfo.InvariantCulture));

    public static void AnalyticsSimpleEvent(string eventName)
    {
        if (IsAnalyticsReady)
        {
            Log.Info($"Milestone {eventName}");
        }
    }

    public static void AttributionSimpleEvent(string token)
    {
        if (AttributionManager.Instance is { IsEnabled: true } service)
        {
            service.SimpleEvent(token);
        }
    }

    public static void SimpleEvent(string token)
    {
        AttributionSimpleEvent(token);
        AnalyticsSimpleEvent(token);
    }

    /// <summary>The same milestone in both services.</summary>
    public static void SimpleEvent(string token, string eventName)
    {
        AttributionSimpleEvent(token);
        AnalyticsSimpleEvent(eventName);
    }

    /// <param name="amount">Korean won.</param>
    public static void RevenueEvent(string token, double amount, string transactionId)
    {
        if (AttributionManager.Instance is { IsEnabled: true } service)
        {
            service.TrackRevenueEvent(token, amount, "KRW", transactionId);
        }
    }

    /// <summary>One step of a counted milestone, in both services. Steps outside the list are not reported.</summary>
    public static void Milestone(string[] tokens, string[] names, int step)
    {
        if (step >= 0 && step < names.Length)
        {
            AttributionSimpleEvent(tokens[step]);
            AnalyticsSimpleEvent(names[step]);
        }
    }
}
