/// <summary>Screens that make way for a story: shrunk to nothing, and back when the last one that covers them has gone.</summary>
public sealed class CoveredScreens
{
    private readonly Dictionary<UIBase, (int Covers, Vector3 Scale)> _covered = [];

    public static CoveredScreens Current => Host.Current.Own<CoveredScreens>();

    /// <returns>Those that it covers now; give them back to <see cref="Uncover"/>.</returns>
    public List<UIBase> CoverAll(UIBase by)
    {
        var screens = UIManager.Instance.GetAllActivatedUI();
        screens.RemoveAll(screen => screen == by || screen.uiType is E_UIType.UICameraEffect or E_UIType.TreasureGetUI or E_UIType.CommonPopUpUI);
        foreach (var screen in screens)
        {
            var (covers, scale) = _covered.GetValueOrDefault(screen, (0, screen.Object.LocalScale));
            _covered[screen] = (covers + 1, scale);
            screen.Object.LocalScale = default;
        }

        return screens;
    }

    public void Uncover(List<UIBase> screens)
    {
        foreach (var screen in screens)
        {
            if (!_covered.TryGetValue(screen, out var state))
            {
                continue;
            }

            if (state.Covers > 1 && screen.Alive())
            {
                _covered[screen] = (state.Covers - 1, state.Scale);
                continue;
            }

            _covered.Remove(screen);
            if (screen.Alive())
            {
                screen.Object.LocalScale = state.Scale;
            }
        }

        screens.Clear();
    }
}
