/// <summary>One talent of the base camp.</summary>
public partial class TalentElement
{
    public float currentValue { get; private set; }

    public float Value => currentValue;
}
