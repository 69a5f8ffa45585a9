/// <summary>What a craft produces.</summary>
public enum CraftType
{
    /// <summary>
    /// Zero, so a field of this type reads as Type_ALL until it is set.
    /// </summary>
    Type_ALL = 0,
    Type_Head_Random = 1,
    Type_Neck_Random = 2,
    Type_Eye_Random = 3,
    Type_Back_Random = 4,
    Type_Accessory_Target = 5,
    Type_Traveler = 6,
    Type_Item = 7,
}
