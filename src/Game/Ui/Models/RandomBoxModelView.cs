/// <summary>Shows a box that opens by itself: nobody turns it, and it brings its own light.</summary>
public class RandomBoxModelView : ModelView
{
    protected override void _AddTouchListener() { }

    protected override void _RemoveSetTouchListener() { }

    protected override void OnAfterUpdate() { }
}
