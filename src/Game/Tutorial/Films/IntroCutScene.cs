/// <summary>The very first film. It ends with the title.</summary>
public partial class IntroCutScene : Component
{
    internal FilmPlayer introDirector = null!;
    internal Camera cineCam = null!;

    public void DoStartCutScene()
    {
        CameraManager.Instance.DoOnOffVirtualCamera(true, cineCam);
        introDirector.Play();
        this.Sequence().Interval(introDirector.Duration).Call(() =>
        {
            CameraManager.Instance.DoOnOffVirtualCamera(false, null);
            var screens = UIManager.Instance;
            if (!screens.IsOpen(E_UIType.TitleUI) && !GamePlayManager.Instance.IsGamePlay)
            {
                // Without it there would be a world and no button.
                screens.Show(E_UIType.TitleUI);
            }

            Close();
        });
    }

    public void Close() => Object.Destroy();
}
