/// <summary>A page of the sliding main menu.</summary>
public abstract partial class BaseMenu : Component
{
    protected E_InOutState _eState;

    /// <summary>What a swipe does to a page.</summary>
    protected enum E_InOutState
    {
        None = 0,

        /// <summary>It was in view when the swipe began.</summary>
        In = 1,

        /// <summary>It comes into view.</summary>
        Out = 2,
    }

    public abstract E_MainMenuType MenuType { get; }

    public virtual void Open(bool bOpenAnim) { }

    public virtual void Close() { }

    public virtual void Init() { }

    public virtual void Release() { }

    public virtual void Execute(float fElapsed) { }

    /// <param name="fValue">How far the page has been swiped in.</param>
    public virtual void In(float fValue) { }

    public virtual void Out(float fValue) { }
}
