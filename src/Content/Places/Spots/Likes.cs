namespace Tindra.Content.Places;

/// <summary>What spots offer and travelers like, by the names of the tags table.</summary>
internal static class Likes
{
    public const TendencyTag Water = TendencyTag.Tag1, Flowers = TendencyTag.Tag2, Food = TendencyTag.Tag3, Quiet = TendencyTag.Tag4, Heights = TendencyTag.Tag5,
        Music = TendencyTag.Tag6, Games = TendencyTag.Tag7, Night = TendencyTag.Tag8, Work = TendencyTag.Tag9, Company = TendencyTag.Tag10;
}
