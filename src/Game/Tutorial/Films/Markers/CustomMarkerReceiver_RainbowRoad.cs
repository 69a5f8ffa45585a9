/// <summary>Stretches the bands of a rainbow road and starts them.</summary>
public class CustomMarkerReceiver_RainbowRoad : Component, IFilmReceiver
{
    internal SceneObject rainbowRoad = null!;

    public void OnNotify(FilmPlayer origin, object notification, object? context)
    {
        if (MapToolScene.IsActive || notification is not CustomMarker_RainbowRoad road)
        {
            return;
        }

        // Bands that are switched off are neither stretched nor started.
        foreach (var band in rainbowRoad.AllBelow<Particles>(withInactive: false))
        {
            // The scale is set, not multiplied, so a second marker does not add to the first: a
            // length of 4 gives (1, 4, 1) each time.
            band.Object.LocalScale = new Vector3(1, road.roadLength, 1);
            band.Play();
        }
    }
}
