namespace UI;

/// <summary>What a screen is told when it opens.</summary>
public abstract class UIParam;
