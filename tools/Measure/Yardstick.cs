using Raylib_cs;

namespace Tindra.Measure;

/// <summary>
/// How quick this machine draws. The limits of the world's pictures were set by the program that drew the concept pictures; on any machine a frame of it costs so many of these fixed pictures.
/// Needs an open window.
/// </summary>
internal static class Yardstick
{
    /// <summary>Of the window in which everything is measured: 16:9, as most windows are.</summary>
    public const int Width = 1280, Height = 720;

    private const double PicturesPerFrame = 3.1;

    private const string Shader = """
        #version 330
        in vec2 fragTexCoord;
        uniform sampler2D texture0;
        out vec4 color;
        void main()
        {
            vec4 sum = vec4(0.0);
            for (int i = 0; i < 24; i++)
            {
                vec2 at = fragTexCoord + vec2(sin(float(i) + fragTexCoord.y * 3.0), fract(float(i) * 0.37)) * 0.1;
                sum += texture(texture0, at) * smoothstep(0.0, 1.0, dot(at, at));
            }
            color = sum / 24.0;
        }
        """;

    /// <summary>Milliseconds of all processors for one frame of the concept pictures' program.</summary>
    public static double Take()
    {
        const int times = 30;
        var (from, into) = (Raylib.LoadRenderTexture(Width, Height), Raylib.LoadRenderTexture(Width, Height));
        var shader = Raylib.LoadShaderFromMemory(null, Shader);
        var all = new List<double>();
        for (var i = 0; i < times; i++)
        {
            var start = Processor.All;
            Raylib.BeginTextureMode(into);
            Raylib.BeginShaderMode(shader);
            Raylib.DrawTexture(from.Texture, 0, 0, Raylib_cs.Color.White);
            Raylib.EndShaderMode();
            Raylib.EndTextureMode();
            // Reading waits until everything is drawn.
            Raylib.UnloadImage(Raylib.LoadImageFromTexture(into.Texture));
            all.Add(Processor.All - start);
        }

        Raylib.UnloadShader(shader);
        Raylib.UnloadRenderTexture(from);
        Raylib.UnloadRenderTexture(into);
        return Timing.Median(all) * PicturesPerFrame;
    }
}
