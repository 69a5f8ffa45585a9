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

    /// <summary>Something of the shop that has a price in real money, in both services.</summary>
    public static void Sale(int shopId, double amount, string transactionId)
    {
        foreach (var (first, tokens, names) in ((int, string[], string[])[])
        [
            (2, AttributionLogToken.INAPP_RUBY_2_6, AnalyticsLogToken.INAPP_RUBY_2_6),
            (15, AttributionLogToken.INAPP_PACKAGE_15_20, AnalyticsLogToken.INAPP_PACKAGE_15_20),
            (22, [AttributionLogToken.INAPP_SUBSCRIBE_22], [AnalyticsLogToken.INAPP_SUBSCRIBE_22]),
            (31, AttributionLogToken.INAPP_PACKAGE_31_33, AnalyticsLogToken.INAPP_PACKAGE_31_33),
            (34, AttributionLogToken.INAPP_ADS_TICKET_34_36, AnalyticsLogToken.INAPP_ADS_TICKET_34_36),
            (37, AttributionLogToken.INAPP_PACKAGE_37_39, AnalyticsLogToken.INAPP_PACKAGE_37_39),
        ])
        {
            if (shopId - first is >= 0 and var place && place < names.Length)
            {
                RevenueEvent(tokens[place], amount, transactionId);
                AnalyticsSimpleEvent(names[place]);
            }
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
