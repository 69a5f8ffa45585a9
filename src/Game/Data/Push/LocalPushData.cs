/// <summary>A reminder that is to be planned. Times in seconds; no interval means once.</summary>
public readonly record struct LocalPushData(int id, string title, string desc, int firstTriggerInSeconds, int intervalSeconds);
