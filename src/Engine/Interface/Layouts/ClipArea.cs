namespace Tindra.Engine;

/// <summary>Cuts off what lies outside its element, for eyes and pointers.</summary>
public sealed class ClipArea : Component
{
    /// <summary>Eyes, not pointers, see this much further: shadows at the edges stay whole.</summary>
    public Edges Room { get; set; }

    protected internal override void OnAttached() => Rect.On(Object).Clip = this;
}
