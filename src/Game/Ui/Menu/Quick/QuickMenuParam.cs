/// <summary>A shortcut that somebody wants to have shown. Kind and id together say which one it is.</summary>
/// <param name="IconPath">The sheet.</param>
public readonly record struct QuickMenuParam(E_QuickMenuType QuickMenuType, int QuickId, string IconPath, string IconName, Color ColorBg, Action? onClickEvent);
