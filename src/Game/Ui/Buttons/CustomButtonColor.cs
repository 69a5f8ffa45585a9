/// <summary>Tints several things together, as one button would tint itself. Whoever handles the press tells it the state.</summary>
public class CustomButtonColor : Component
{
    internal List<Graphic> _targetList = [];
    internal ColorBlock m_Colors = new(Color.White, new Color(0.96f, 0.96f, 0.96f), new Color(0.78f, 0.78f, 0.78f), new Color(0.96f, 0.96f, 0.96f), new Color(0.78f, 0.78f, 0.78f, 0.5f));

    private readonly List<Tween> _fades = [];

    /// <summary>Nothing while the object is not shown.</summary>
    public void DoStateTransition(PressState state, bool instant)
    {
        if (!Object.IsLive)
        {
            return;
        }

        var color = m_Colors.Of(state);
        _fades.ForEach(static fade => fade.Kill());
        _fades.Clear();
        foreach (var target in _targetList)
        {
            if (instant || m_Colors.Fade <= 0)
            {
                target.Color = color;
            }
            else
            {
                _fades.Add(target.ColorTo(color, m_Colors.Fade, Ease.Linear).Unscaled());
            }
        }
    }
}
