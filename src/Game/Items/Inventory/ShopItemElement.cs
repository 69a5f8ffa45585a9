/// <summary>Something that was bought and waits to be used.</summary>
public class ShopItemElement : ItemElement;
