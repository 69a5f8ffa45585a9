/// <summary>Marks a wandering point that is to be made.</summary>
public class CreateWanderingPoint : Component;
