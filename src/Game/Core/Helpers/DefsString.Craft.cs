/// <summary>Names of what can be crafted.</summary>
public static partial class DefsString
{
    /// <param name="type">The kind of craft.</param>
    /// <param name="name">The thing, for crafts that make only one.</param>
    public static string GetCraftTypeText(CraftType type, string name)
    {
        var texts = Localization.Instance;
        return type switch
        {
            CraftType.Type_ALL => texts.GetLocalText("local_craft_type_all"),
            CraftType.Type_Head_Random => texts.GetLocalText("local_craft_type_head"),
            CraftType.Type_Neck_Random => texts.GetLocalText("local_craft_type_neck"),
            CraftType.Type_Eye_Random => texts.GetLocalText("local_craft_type_eye"),
            CraftType.Type_Back_Random => texts.GetLocalText("local_craft_type_back"),
            CraftType.Type_Accessory_Target => texts.GetLocalTextFormat("local_craft_type_accessory", name) ?? "",
            CraftType.Type_Item => texts.GetLocalTextFormat("local_craft_type_item", name) ?? "",
            _ => "",
        };
    }
}
