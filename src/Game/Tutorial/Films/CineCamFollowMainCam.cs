/// <summary>A film's first and last shot: it is tied to the player's camera, so that nobody sees who is filming.</summary>
public class CineCamFollowMainCam : Component
{
    /// <summary>The shot on the same object, unless another one is said.</summary>
    internal FilmShot? virtualCamera;

    private FilmShot? Shot => virtualCamera ??= Get<FilmShot>();

    public void SetCamera(Camera gameCam)
    {
        if (Shot is { } shot)
        {
            (shot.Follow, shot.LookAt, shot.FieldOfView) = (gameCam.Object, gameCam.Object, gameCam.FieldOfView);
        }
    }

    public void ChangeCineCamFov()
    {
        if (Shot is { } shot && CameraManager.Instance.mainCamera is { } camera)
        {
            shot.FieldOfView = camera.FieldOfView;
        }
    }

    protected override void OnStarted()
    {
        if (CameraManager.Instance.mainCamera is { } camera)
        {
            SetCamera(camera);
        }
    }
}
