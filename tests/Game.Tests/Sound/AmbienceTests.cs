/*
 * Checks how loud the world is beside the music, depending on how close the camera is, where it
 * looks and what time of day it is. SoundStage gives each test its own sound manager, Area and Eye
 * build what is heard and who hears it, and UpdateAmbientSoundGroups brings the two together. The
 * outcome is read from the volume controller or from the active samples below samplePivot.
 */
using Brambleworks.Sound;
using static Tindra.Tests.SoundStage;

namespace Tindra.Tests;

public sealed class AmbienceTests : IDisposable
{
    private readonly SoundStage _stage = new();

    private AmbientSoundController Sounds => _stage.Manager.ambientController;

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(46, 1, 1, 0)]
    [InlineData(27.5, 1, 0.5, 0.5)]
    [InlineData(10, 1, 0.2, 0.8)]
    [InlineData(10, 0, 0.2, 0)]
    public void From_afar_music_close_up_the_world(float fov, float music, float bgm, float ambient)
    {
        (Sounds.minAmbientFov, Sounds.maxAmbientFov) = (10, 45);
        _stage.Manager.volumeController.BGMVolume = music;
        // 27.5 lies halfway between 10 and 45, so music and world get 0.5 each. At 10 the music
        // keeps 0.2 and the world gets the other 0.8, times the player's music volume, so with 0
        // it is silent.
        Sounds.UpdateAmbientSoundGroups(Eye(fov), updateVolume: true, isTargetView: false);
        Assert.Equal(bgm, _stage.Manager.volumeController.BGMVolumeRatio, 0.001f);
        Assert.Equal(ambient, _stage.Manager.volumeController.AmbientVolume, 0.001f);
        // This ratio runs the other way: 1 close up, 0.5 halfway, and 0.1 from afar or when the
        // music is off.
        Assert.Equal(music == 0 || fov > 45 ? 0.1f : fov == 10 ? 1 : 0.5f, Sounds.GetAmbientVolumeByFov(true, fov), 0.001f);
    }

    [Theory]
    [InlineData(0, 2, 60, 1, 0)]
    [InlineData(8, 0, 60, 0, 1)]
    [InlineData(8, 0, 180, 0.125, 1)]
    [InlineData(-8, 0, 180, 0.125, -1)]
    [InlineData(0, 11, 60, 0, 0)]
    public void An_area_is_heard_by_distance_and_side(float x, float z, float angle, float volume, float pan)
    {
        var area = Area();
        area.Object.Position = new Vector3(x, 0, z);
        // Cameras look down; what is ahead on the ground is ahead.
        Assert.Equal(z != 11, area.UpdateTargetCamera(default, new Vector3(0, -0.6f, 0.8f), angle));
        // At 8 to the side an area lies outside a view of 60 degrees and is silent, while a view
        // of 180 still lets 0.125 through. Straight ahead, 2 is fully heard and 11 is too far.
        Assert.Equal(volume, area.ToVolumeRatio, 0.001f);
        // The side counts even at volume 0: 1 is fully right, -1 fully left and 0 ahead.
        Assert.Equal(pan, area.ToPanner, 0.001f);
    }

    [Fact]
    public void An_area_sounds_while_it_is_in_view_and_cross_fades_day_and_night()
    {
        var area = Area();
        var eye = Eye(20);
        area.Object.Position = new Vector3(0, 0, 30);
        // At this hour day and night are mixed evenly, so their loops get 0.5 each while the
        // common one keeps 1.
        area.UpdateDayTime(0.375f);
        Sounds.UpdateAmbientSoundGroups(eye, true, false);
        Assert.True(area.IsSounding);
        _stage.Wait(2);
        var volumes = _stage.Manager.samplePivot.Children.Where(static sample => sample.Active).Select(static sample => sample.Get<Voice>()!.Volume).ToArray();
        Assert.Equal([1, 0.5f, 0.5f], volumes.Select(static volume => MathF.Round(volume, 2)));

        // A quarter turn takes the area out of view. The three seconds let the loops fade before
        // their samples must be free.
        eye.Object.LocalEuler = new Vector3(0, 90, 0);
        Sounds.UpdateAmbientSoundGroups(eye, true, false);
        _stage.Wait(3);
        Assert.False(area.IsSounding);
        Assert.All(_stage.Manager.samplePivot.Children, static sample => Assert.False(sample.Active));
    }

    [Fact]
    public void Small_sounds_are_silent_until_somebody_looks_closely()
    {
        var steps = Event(static () => new AudioEvent { layers = [Layer()], is3D = true });
        var fox = _stage.Host.Scenes.Add(new SceneObject("Fox", new AmbientAudioController { soundTemplate = steps }));
        fox.Get<AmbientAudioController>()!.Play();
        var sample = _stage.Manager.samplePivot.Children.Single(static sample => sample.Active);
        // The sound does play, only at volume 0, so a closer look can raise it.
        Assert.Equal(0, sample.Get<Voice>()!.Volume);

        var source = new AmbientSoundSource(steps, fox);
        source.Update(new Vector3(0.5f, 0, 0), Vector3.UnitZ, 20);
        // Single also shows that the close look raises the playing sample and starts no second
        // one.
        Assert.Equal(1, _stage.Manager.samplePivot.Children.Single(static sample => sample.Active).Get<Voice>()!.Volume);
        fox.Active = false;
        _stage.Wait(0.2);
        Assert.All(_stage.Manager.samplePivot.Children, static sample => Assert.False(sample.Active));
    }

    /// <summary>
    /// Builds a new event at each call. It loops, so it stops only when the area is no longer
    /// heard.
    /// </summary>
    private static AudioEvent Loop() => Event(static () =>
    {
        var layer = Layer();
        layer.loop = true;
        return new AudioEvent { layers = [layer] };
    });

    private AmbientSoundArea Area()
    {
        var area = new AmbientSoundArea { commonEvents = [Loop()], dayEvents = [Loop()], nightEvents = [Loop()] };
        _stage.Host.Scenes.Add(new SceneObject("Area", area));
        return area;
    }

    private OnlyShowCamera Eye(float fov)
    {
        var camera = new Camera { FieldOfView = fov };
        var mover = new OnlyShowCamera { mainCamera = camera };
        // Camera and mover share one object, which is what a test turns to look elsewhere.
        _ = new SceneObject("Eye", camera, mover);
        return mover;
    }
}
