/// <summary>Brings the panel that tells what helps just now.</summary>
public class MenuBoostingInfoUI : UIShowTween;
