/// <summary>
/// Numbers the message categories from 0 without gaps, so _Max_ equals their count, 13.
/// </summary>
public enum eMESSAGE_CATE
{
    System = 0,
    Menu = 1,
    Money = 2,
    Travel = 3,
    BaseCamp = 4,
    Dialogue = 5,
    LandMark = 6,
    Shop = 7,
    Item = 8,
    MailBox = 9,
    Picture = 10,
    Option = 11,
    DecoObject = 12,
    _Max_ = 13,
}
