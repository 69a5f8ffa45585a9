/// <summary>Something that a traveler can like and a spot can offer. The tables say which number means what.</summary>
public enum TendencyTag
{
    /// <summary>
    /// Outside the range of real tags, so TravelerTagData can tell a text that is not parsed yet
    /// from None, which is a valid result.
    /// </summary>
    NotInitialized = -1,
    /// <summary>
    /// The default of the type, so a cache that waits for parsing must start at NotInitialized
    /// explicitly.
    /// </summary>
    None = 0,
    /// <summary>
    /// The names count as much as the numbers: TravelerData and TravelerTagData hand table text to
    /// Enum.Parse, which turns "Tag7" into 7 and throws on an unknown name. Renaming a member
    /// breaks rows that spell it.
    /// </summary>
    Tag1 = 1, Tag2 = 2, Tag3 = 3, Tag4 = 4, Tag5 = 5, Tag6 = 6, Tag7 = 7, Tag8 = 8, Tag9 = 9, Tag10 = 10,
    Tag11 = 11, Tag12 = 12, Tag13 = 13, Tag14 = 14, Tag15 = 15, Tag16 = 16, Tag17 = 17, Tag18 = 18, Tag19 = 19, Tag20 = 20,
    Tag21 = 21, Tag22 = 22, Tag23 = 23, Tag24 = 24, Tag25 = 25, Tag26 = 26, Tag27 = 27, Tag28 = 28, Tag29 = 29, Tag30 = 30,
    Tag31 = 31, Tag32 = 32, Tag33 = 33, Tag34 = 34, Tag35 = 35, Tag36 = 36, Tag37 = 37, Tag38 = 38, Tag39 = 39, Tag40 = 40,
    Tag41 = 41, Tag42 = 42, Tag43 = 43, Tag44 = 44, Tag45 = 45, Tag46 = 46, Tag47 = 47, Tag48 = 48, Tag49 = 49, Tag50 = 50,
    Tag51 = 51, Tag52 = 52, Tag53 = 53, Tag54 = 54, Tag55 = 55, Tag56 = 56, Tag57 = 57, Tag58 = 58, Tag59 = 59, Tag60 = 60,
    Tag61 = 61, Tag62 = 62, Tag63 = 63, Tag64 = 64, Tag65 = 65, Tag66 = 66, Tag67 = 67, Tag68 = 68, Tag69 = 69, Tag70 = 70,
    Tag71 = 71, Tag72 = 72, Tag73 = 73, Tag74 = 74, Tag75 = 75, Tag76 = 76, Tag77 = 77, Tag78 = 78, Tag79 = 79, Tag80 = 80,
    Tag81 = 81, Tag82 = 82, Tag83 = 83, Tag84 = 84, Tag85 = 85, Tag86 = 86, Tag87 = 87, Tag88 = 88, Tag89 = 89, Tag90 = 90,
    Tag91 = 91, Tag92 = 92, Tag93 = 93, Tag94 = 94, Tag95 = 95, Tag96 = 96, Tag97 = 97, Tag98 = 98, Tag99 = 99, Tag100 = 100,
}
