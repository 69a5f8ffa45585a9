/// <summary>Keys of stored settings. The label of a craft type is beside it.</summary>
public static partial class DefsString
{
    public const string guestGPGSKey = "IsGuestInGPGS";
    public const string originalScreenResolution = "OriginalScreenResolution";
    public const string graphicOptionKey = "GraphicOption";
    public const string customGraphicOptionKey = "CustomGraphicOption";
    public const string masterVolume = "MasterVolume";
    public const string BGMVolume = "BGMVolume";
    public const string ambientVolume = "AmbientVolume";
    public const string SFXVolume = "SFXVolume";
    public const string weatherDayTime = "WeatherDayTime";
    public const string weatherChangeInterval = "WeatherChangeInterval";
    public const string bannerOn = "BannerOn";

    /// <summary>Tracks that cut scenes look for in a film.</summary>
    public static class TimeLineTrackStr
    {
        public const string SubTrack_Camera = nameof(SubTrack_Camera);
        public const string SubTrack_Character = nameof(SubTrack_Character);
        public const string CameraBrainTrack = nameof(CameraBrainTrack);
        public const string VirtualCameraTrack = nameof(VirtualCameraTrack);
    }
}
