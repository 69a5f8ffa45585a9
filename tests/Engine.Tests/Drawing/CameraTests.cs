/*
 * Checks the camera's ways from world to screen and back, which camera is in use, and what the
 * frustum lets through. The screen is 720 by 1280 with Y counted upward, and a camera that is not
 * turned looks along positive Z. Look adds its camera to Host.Current, so each test must make its
 * host first.
 */
namespace Tindra.Tests;

public class CameraTests
{
    [Fact]
    public void A_point_is_drawn_where_the_camera_says_and_the_ray_through_that_pixel_meets_it_again()
    {
        using var host = new Host();
        var camera = Look(new(3, 34, -55), new(31, 12, 0));
        camera.Shift = 0.3f;
        foreach (var point in (Vector3[])[new(0, 0, 0), new(-6, 2, 14), new(9, -3, 30)])
        {
            var screen = camera.WorldToScreen(point);
            var drawn = Vector4.Transform(new Vector4(point, 1), camera.Lens.ViewProjection);
            // Dividing by W gives -1 to 1 across the picture, which becomes 0 to 720: a point in
            // the middle has 0 and lands on 360.
            Assert.Equal((drawn.X / drawn.W + 1) / 2 * 720, screen.X, 0.05f);
            Assert.Equal((drawn.Y / drawn.W + 1) / 2 * 1280, screen.Y, 0.05f);
            // The third number is W itself, which grows with the distance ahead of the camera and
            // is negative behind it.
            Assert.Equal(drawn.W, screen.Z, 0.001f);

            var ray = camera.ScreenToRay(new(screen.X, screen.Y));
            // The ray is followed exactly as far as the point is from its origin, so it must end
            // on the point.
            Assert.True(Vector3.Distance(point, ray.At(Vector3.Distance(ray.Origin, point))) < 0.01f);
        }
    }

    [Fact]
    public void Nothing_is_mirrored_right_and_up_are_so_on_the_screen_and_what_lies_behind_has_no_depth()
    {
        using var host = new Host();
        var camera = Look(default, default);
        Assert.True(camera.WorldToScreen(new(1, 0, 10)).X > 360);
        Assert.True(camera.WorldToScreen(new(0, 1, 10)).Y > 640);
        Assert.True(camera.WorldToScreen(new(0, 0, -10)).Z < 0);
    }

    [Fact]
    public void A_film_camera_draws_while_the_main_one_is_off_and_both_answer_all_the_time()
    {
        using var host = new Host();
        var main = Look(default, default);
        var film = host.Scenes.Add(new Camera { FieldOfView = 20 }.On("Film"));
        // The film camera does not carry the main tag, so Camera.Main passes it by although it is
        // the one that draws.
        Assert.Same(film, host.Scenery.WorldCamera);
        Assert.Same(main, Camera.Main);

        film.Object.Active = false;
        Assert.Same(main, host.Scenery.WorldCamera);
        // A point straight ahead lies at half the height, 640, even though this camera is switched
        // off.
        Assert.Equal(640, film.WorldToScreen(new(0, 0, 5)).Y, 0.01f);

        main.Object.Active = false;
        Assert.Null(host.Scenery.WorldCamera);
        Assert.Null(Camera.Main);
    }

    [Fact]
    public void Only_what_touches_the_view_is_drawn()
    {
        using var host = new Host();
        var sight = new Frustum(Look(default, default).Lens.ViewProjection);
        Assert.True(sight.Sees(Bounds.Around(new(0, 0, 50), new(2))));
        // This box holds the camera and has its corners outside the view, so a test of corners
        // alone would lose it.
        Assert.True(sight.Sees(Bounds.Around(new(0, 0, 5), new(400))));
        Assert.True(sight.Sees(new(0, 16, 50), 2));
        // One place past each side of the view: behind, right, left, above, below and too far
        // ahead.
        foreach (var away in (Vector3[])[new(0, 0, -5), new(40, 0, 50), new(-40, 0, 50), new(0, 40, 50), new(0, -40, 50), new(0, 0, 500)])
        {
            Assert.False(sight.Sees(Bounds.Around(away, new(2))));
            Assert.False(sight.Sees(away, 1));
        }
    }

    private static Camera Look(Vector3 from, Vector3 euler)
    {
        var camera = new Camera().On("Main");
        (camera.Object.Tag, camera.Object.LocalPosition, camera.Object.LocalEuler) = (Camera.MainTag, from, euler);
        return Host.Current.Scenes.Add(camera);
    }
}

file static class Objects
{
    public static Camera On(this Camera camera, string name) => new SceneObject(name, camera).Get<Camera>()!;
}
