/// <summary>The camp in the world.</summary>
public class BaseCampObject : Component
{
    protected override void OnCreated() => BaseCampController.Instance?.AddBaseCampObject(this);
}
