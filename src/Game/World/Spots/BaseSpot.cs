namespace Brambleworks.Interaction;

/// <summary>A place where travelers do something.</summary>
public partial class BaseSpot : InteractiveObject
{
    /// <summary>The place has risen: travelers may come.</summary>
    public virtual void Init() { }
}
