/*
 * Lays clouds and particles over a scene whose models are already drawn, so both rely on the depth
 * that those left behind. Clouds go into a smaller target of their own, against a copy of that
 * depth, and are then pasted over the scene; particles go straight into the scene. Both take haze
 * and sky colours from SetAir and add to DrawCalls, and both leave culling off until End.
 */
using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>Clouds and particles: what one looks through.</summary>
internal sealed partial class PictureMaker
{
    private void DrawClouds(View view, PictureTargets targets)
    {
        // The lens, or a menu, softens what is far away anyway.
        var clouds = view.Unsharp > 0 || view.Veil > 0 ? targets.SoftClouds : targets.Clouds;
        // Puffs behind the land cost nothing then.
        clouds.Begin();
        // Clear, not black: whatever no puff covers must let the scene through when this target is
        // pasted.
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        clouds.CopyDepth(targets.Scene);
        clouds.Begin();
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Blending.Over();
        var (shader, lens, light) = (shaders.Cloud, view.Lens, view.Light);
        shader.Use();
        SetAir(shader, view, clouds);
        shader.Set("viewProjection", lens.ViewProjection);
        shader.Set("right", lens.Right);
        shader.Set("up", lens.Up);
        shader.Set("forward", lens.Forward);
        shader.Set("eye", lens.Eye);
        shader.Set("time", view.Time);
        // The sun as the lens sees it: right, up and towards the viewer, hence the minus. With the
        // sun straight behind the eye, SunFrom is -Forward and this gives (0, 0, 1).
        shader.Set("sun", new Vector3(Vector3.Dot(lens.Right, light.SunFrom), Vector3.Dot(lens.Up, light.SunFrom), -Vector3.Dot(lens.Forward, light.SunFrom)));
        shader.Set("cloudLight", light.Hour.CloudLight.Vector);
        shader.Set("cloudShade", light.Hour.CloudShade.Vector);
        shader.Set("clip", new Vector2(lens.Near, lens.Far));
        shader.Set("depthMap", targets.Scene.Depth);
        shader.Set("lumps", shaders.Lumps);
        view.Maps.Clouds.Draw();
        Rlgl.EnableDepthMask();
        // Without the depth test OpenGL writes no depth either, so the mask can be on again while
        // the paste covers the whole screen.
        Rlgl.DisableDepthTest();

        targets.SceneOverDepth.Begin();
        Blending.OverGlow();
        shaders.Paste.Use();
        shaders.Paste.Set("source", clouds.Color);
        shaders.DrawScreen();
        Blending.Off();
        Rlgl.EnableDepthTest();
        DrawCalls += 2;
    }

    private void DrawParticles(View view, PictureTargets targets)
    {
        targets.Scene.Begin();
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Blending.OverGlow();
        Draw(view.Maps.Particles.Spots, shaders.Spots);
        // Hearts and petals are as sharp as whatever is as near.
        Rlgl.EnableDepthMask();
        Draw(view.Maps.Particles.Shapes, shaders.Shapes);
        Blending.Off();

        void Draw(QuadBatch quads, ShaderProgram shader)
        {
            if (quads.Count == 0)
            {
                return;
            }

            shader.Use();
            SetAir(shader, view, targets.Scene);
            shader.Set("viewProjection", view.Lens.ViewProjection);
            shader.Set("right", view.Lens.Right);
            shader.Set("up", view.Lens.Up);
            // 40 parts shade and 60 parts sun: 0.5 and 1.0 give 0.8.
            shader.Set("light", Vector3.Lerp(view.Light.Shade, view.Light.Sun, 0.6f));
            quads.Draw();
            DrawCalls++;
        }
    }
}
