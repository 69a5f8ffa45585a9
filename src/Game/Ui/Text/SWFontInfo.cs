/// <summary>How the letters of a text are treated.</summary>
/// <param name="under">A copy below them.</param>
/// <param name="rim">A line around them.</param>
public sealed record FontMaterial(string name, Color under, Color rim);

/// <summary>One font, and the treatment of its letters for each kind of text.</summary>
public class SWFontInfo
{
    internal string name = "";
    internal Font baseFontAsset = Font.Label;

    /// <summary>One of them is the default.</summary>
    internal List<FontInfo> fontInfos = [];

    private readonly Dictionary<FontType, FontMaterial> _fontMap = [];

    public enum FontType
    {
        Default = 0,
        Shadow = 1,
        Blur = 2,
    }

    /// <summary>The default one for a name that no kind has.</summary>
    public FontType this[string fontMaterialName]
    {
        get
        {
            foreach (var (type, material) in _fontMap)
            {
                if (material.name == fontMaterialName)
                {
                    return type;
                }
            }

            return FontType.Default;
        }
    }

    public void Init()
    {
        _fontMap.Clear();
        if (Find(FontType.Default) is not { } usual)
        {
            // "Its font data has no default".
            Log.Error($"{name} 폰트정보에 Default 타입 폰트가 없습니다.");
            return;
        }

        foreach (var type in Enum.GetValues<FontType>())
        {
            _fontMap[type] = Find(type) ?? usual;
        }
    }

    public bool HasFontMaterial(string fontMaterialName) => _fontMap.Values.Any(material => material.name == fontMaterialName);

    public void SetFontMaterial(Label targetText, FontType fontType)
    {
        targetText.Font = baseFontAsset;
        if (_fontMap.TryGetValue(fontType, out var material))
        {
            (targetText.Under, targetText.Rim) = (material.under, material.rim);
        }
    }

    private FontMaterial? Find(FontType type) => fontInfos.Find(info => info.fontType == type)?.fontMaterial;

    public sealed record FontInfo(FontType fontType, FontMaterial fontMaterial);
}
