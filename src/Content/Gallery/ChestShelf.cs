/*
 * Sets up a small meadow with a bench and a camera, and leaves the chests to Row, which copies
 * them from their prefabs once the scene starts. Closed chests stand behind, their opened forms in
 * front.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Gallery;

/// <summary>What travelers turn up, beside a bench for its size: something found, and an idea for the island.</summary>
internal static class ChestShelf
{
    [Template("gallery/chests")]
    private static SceneObject Build()
    {
        var mesh = new MeshBuilder { Detail = 0.5f };
        new Land(Outlines.Box(9, 6), 2, LandColors.Meadow) { Depth = 3 }.Build(mesh);
        using (mesh.At(new Vector3(-2.4f, 0, 0.6f), 190, Models.PlaceBuilder.ModelScale))
        {
            Furniture.Bench(mesh, 0x9FCFB0);
        }

        var eye = new SceneObject("Camera", new Camera { FieldOfView = 16 }) { Tag = Camera.MainTag, LocalEuler = new(28, 0, 0) };
        // Steps back 30 units along the view, to about 14.7 up and 26.5 in front. The turn has to
        // be set before this, because Forward follows from it.
        eye.LocalPosition = new Vector3(0, 0.6f, 0) - eye.Forward * 30;
        return new SceneObject("Chests", new MeshModel(mesh.Build()), new Row()).Add(eye);
    }

    private sealed class Row : Component
    {
        protected override void OnStarted()
        {
            Put("TreasureBox", 0.2f, 165);
            Put("RecipeBox", 2.2f, 195);
            Put("Past/Opened", 0.2f, 165, -2);
            Put("Past/OpenedIdea", 2.2f, 195, -2);
        }

        private void Put(string name, float x, float turn, float z = 0)
        {
            // A name without a prefab fails here, when the scene starts, not in Build.
            var chest = Assets.Load<SceneObject>($"Prefabs/ActionObject/{name}")!.Copy(Object);
            (chest.LocalPosition, chest.LocalEuler) = (new Vector3(x, 0, z), new Vector3(0, turn, 0));
        }
    }
}
