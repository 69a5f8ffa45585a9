/// <summary>The name of one thing that travelers can like.</summary>
public sealed class TravelerTagData
{
    public int id;
    public string local_name = "";
    public string like_tag = "";

    private TendencyTag _likeTags = TendencyTag.NotInitialized;

    public TendencyTag like
    {
        get
        {
            if (_likeTags == TendencyTag.NotInitialized)
            {
                // Parsed at the first read and kept: "Tag12" gives Tag12, an empty text None. An
                // unknown name throws and leaves the cache as it was, so the next read throws
                // again.
                _likeTags = like_tag.Length == 0 ? TendencyTag.None : Enum.Parse<TendencyTag>(like_tag);
            }

            return _likeTags;
        }
    }
}
