/// <summary>As many columns as the screen has room for.</summary>
public class GridAutoPaddingByresolution : Component
{
    internal GridGroup gridLayout = null!;

    protected override void OnCreated()
    {
        var room = (int)(UIManager.Instance.CanvasSize.X - gridLayout.Padding.Left - gridLayout.Padding.Right);
        var column = (int)(gridLayout.Cell.X + gridLayout.Spacing.X);
        gridLayout.Columns = column > 0 ? Math.Max(room / column, 1) : 1;
    }
}
