namespace Tindra.Content.Screens.Hud;

/// <summary>Paper on which several buttons lie that come and go. It is gone while none of them is there.</summary>
internal sealed class SharedPaper : Component
{
    private int _shown;

    /// <summary>Counts, from now on, whether it is there.</summary>
    public T Hold<T>(T part) where T : Component => part.With(new Held(this));

    protected override void OnCreated() => Count(0);

    private void Count(int change)
    {
        _shown += change;
        var paper = Get<Image>()!;
        (paper.Alpha, paper.CatchesPointer) = (_shown > 0 ? 1 : 0, _shown > 0);
    }

    private sealed class Held(SharedPaper paper) : Component
    {
        protected override void OnEnabled() => paper.Count(1);

        protected override void OnDisabled() => paper.Count(-1);
    }
}
