/*
 * Holds the shared palette as fixed colors, which the icon classes read by their bare names
 * through a static using. Lighter, darker and see-through shades are made from these where they
 * are drawn, so a change here also changes each shade made from it.
 */
namespace Tindra.Content.Icons;

/// <summary>The felt colors that icons are cut from. No icon needs another one.</summary>
public static class Hues
{
    public static readonly Color Gold = Color.Hex("FFC857");
    public static readonly Color Amber = Color.Hex("F2A14A");
    public static readonly Color Coral = Color.Hex("F58F78");
    public static readonly Color Red = Color.Hex("F06E72");
    public static readonly Color Pink = Color.Hex("F9B4BE");
    /// <summary>
    /// Materials has a sprite of this name, so the color has to be written Hues.Plum there.
    /// </summary>
    public static readonly Color Plum = Color.Hex("B79CDC");
    public static readonly Color Blue = Color.Hex("8398DA");
    public static readonly Color Sky = Color.Hex("8FCBE0");
    public static readonly Color Teal = Color.Hex("6FB5B8");
    public static readonly Color Leaf = Color.Hex("8FC88A");
    public static readonly Color Wood = Color.Hex("C89872");
    public static readonly Color Bark = Color.Hex("9A6E5C");
    public static readonly Color Cream = Color.Hex("FFF5E0");
    public static readonly Color White = Color.Hex("FFFFFF");
    public static readonly Color Stone = Color.Hex("BFB4C4");
    public static readonly Color Ink = Color.Hex("66535C");
}
