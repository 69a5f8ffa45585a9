/// <summary>One such help, with its icon and what is left of it.</summary>
public class MenuSkillInfoSlot : Component
{
    internal Image? _icon;
    internal LocalFont _tfInfo = null!;

    protected bool _bOpen;

    // Seconds since the text was written.
    protected float _fUpdateTimer;

    private TweenPart[] _openAnimations = [];
    private TweenPart[] _closeAnimations = [];

    public virtual void Init() => (_openAnimations, _closeAnimations) = (Object.FindTweens("Open"), Object.FindTweens("Close"));

    public virtual void Remove() { }

    public virtual void Open()
    {
        _openAnimations.Restart();
        _bOpen = true;
    }

    public virtual void Close()
    {
        _closeAnimations.Restart();
        _bOpen = false;
    }

    public virtual void Execute(float fElapsed) { }
}
