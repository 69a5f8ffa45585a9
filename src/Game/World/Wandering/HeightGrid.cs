/// <summary>One point of a <see cref="HeightGrid"/>.</summary>
public sealed class HeightGridCell
{
    public int row, column;
    public Vector3 localPosition;
}

/// <summary>A net over the ground that is pulled up and down by hand while a place is made.</summary>
public class HeightGrid : Component
{
    internal int maxRowCount = 10, maxColumnCount = 20;
    internal float cellDistance = 1;

    public List<HeightGridCell> gridPoints { get; } = [];

    public void GenerateGrid()
    {
        gridPoints.Clear();
        for (var row = 0; row < maxRowCount; row++)
        {
            for (var column = 0; column < maxColumnCount; column++)
            {
                gridPoints.Add(new HeightGridCell
                {
                    row = row, column = column, localPosition = new Vector3(cellDistance * row - maxRowCount * 0.5f, 0, cellDistance * column - maxColumnCount * 0.5f),
                });
            }
        }
    }

    /// <summary>Moves a cell and takes those around it up or down with it, the nearer the more.</summary>
    public void BrushCell(HeightGridCell cell, Vector3 position, float brushSize)
    {
        var rise = position.Y - cell.localPosition.Y;
        cell.localPosition = position;
        foreach (var other in gridPoints)
        {
            var away = new Vector2(other.localPosition.X - position.X, other.localPosition.Z - position.Z).Length();
            if (other != cell && away <= brushSize && brushSize > 0)
            {
                other.localPosition.Y += rise * Ease.InOutSine.At(Math.Clamp((brushSize - away) / brushSize, 0, 1));
            }
        }
    }

    /// <summary>The net has no height of its own.</summary>
    public float GetHeight(float x, float z) => 0;
}
