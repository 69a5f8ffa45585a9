namespace DefsValue;

/// <summary>Kinds of products.</summary>
public enum E_ProductType
{
    Ruby,
}
