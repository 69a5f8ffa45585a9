/// <summary>A desktop needs no settings of its own.</summary>
public class DeviceSetting() : ShortStep(0.4f);
