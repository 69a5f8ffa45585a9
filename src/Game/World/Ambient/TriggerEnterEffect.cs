/// <summary>Whatever comes in leaves an effect where it touches: a splash in the water.</summary>
public class TriggerEnterEffect : Component, IContactListener
{
    internal DurableEffect? effectPrefab;

    public void ContactBegan(Contact contact)
    {
        // Without a template, or when the pool hands out nothing, the touch leaves no trace.
        if (effectPrefab is not { } template || InstancePoolManager.Instance.Spawn<DurableEffect>(template) is not { } effect)
        {
            return;
        }

        effect.Object.SetParent(Object);
        // Placed after it has its parent, at the point of contact, and looking from this object
        // towards the one that came in.
        effect.Object.Place(contact.Point, Turn.Look(contact.Other.Object.Position - Object.Position, Object.Rotation));
    }

    public void ContactEnded(Contact contact) { }

    protected override void OnStarted()
    {
        if (effectPrefab is { } template)
        {
            InstancePoolManager.Instance.RegistPool(template, 5, true, 3);
        }
    }
}
