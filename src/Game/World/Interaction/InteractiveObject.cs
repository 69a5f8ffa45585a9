namespace Brambleworks.Interaction;

/// <summary>Whoever or whatever travelers do things with.</summary>
public abstract partial class InteractiveObject : Component
{
    protected int _curNavGroupId;

    /// <summary>The group of connected ground that it stands in.</summary>
    public virtual int CurNavGroupId => _curNavGroupId;
}
