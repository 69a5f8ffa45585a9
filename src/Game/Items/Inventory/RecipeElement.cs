/// <summary>How to make a decoration.</summary>
public class RecipeElement : ItemElement;
