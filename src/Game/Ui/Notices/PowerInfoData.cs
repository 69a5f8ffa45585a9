/// <summary>One line of the notice of growth.</summary>
/// <param name="icon_path">A picture of the sheet "lobby"; empty for none.</param>
/// <param name="value">Empty for none.</param>
public sealed record PowerInfoData(string icon_path, string desc, string value);
