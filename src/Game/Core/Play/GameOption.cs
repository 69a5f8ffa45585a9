/// <summary>Choices for one game. There are none yet.</summary>
public sealed record GameOption;
