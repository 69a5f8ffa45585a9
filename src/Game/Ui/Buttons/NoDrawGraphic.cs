/// <summary>Draws nothing and can be touched.</summary>
public class NoDrawGraphic : TouchArea;
