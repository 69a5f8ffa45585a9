/// <summary>A part that stands elsewhere where the window has room for the world beside a page.</summary>
public class PlaceByWidth : Component
{
    internal Action narrow = static () => { };
    internal Action wide = static () => { };

    private bool? _isWide;

    protected override void OnEnabled() => Fit();

    protected override void OnUpdate() => Fit();

    private void Fit()
    {
        // Whoever is on the way in or out arrives first.
        if (_isWide != UIManager.Instance.IsWide && (_isWide is null || !IsMoving()))
        {
            _isWide = UIManager.Instance.IsWide;
            (_isWide == true ? wide : narrow)();
            Object.Settle();
        }
    }

    private bool IsMoving()
    {
        foreach (var part in Object.Components)
        {
            if (part is TweenPart { Kind: TweenKind.Move, IsPlaying: true })
            {
                return true;
            }
        }

        return false;
    }
}
