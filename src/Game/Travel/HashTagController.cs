/// <summary>A row of little labels that say what a traveler likes. Longer words get more room.</summary>
public partial class HashTagController : Component
{
    // Units that all tags share.
    private const float _maxWidth = 500;

    /// <summary>What is copied, hidden itself.</summary>
    internal HashTagUI originTagUI = null!;

    private readonly List<HashTagUI> _tagLists = [];

    public void Init(List<string> tags)
    {
        while (_tagLists.Count < tags.Count)
        {
            _tagLists.Add(originTagUI.Copy(Object));
        }

        var letters = tags.Sum(static tag => tag.Length);
        for (var i = 0; i < _tagLists.Count; i++)
        {
            var tag = _tagLists[i];
            tag.Object.Active = i < tags.Count;
            if (i < tags.Count)
            {
                tag.SetText(tags[i]);
                tag.Object.Rect!.Width = _maxWidth * tags[i].Length / letters;
            }
        }
    }
}

/// <summary>One of the labels.</summary>
public class HashTagUI : Component
{
    internal Label tagText = null!;

    public void SetText(string text) => tagText.Text = text;
}
