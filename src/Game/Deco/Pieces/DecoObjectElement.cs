using DataObject;

/// <summary>A piece that the player owns: where it stands, and where the hand has it.</summary>
public sealed class DecoObjectElement(DecoObjectData tableData, LocalDecoObjectData saved)
{
    /// <summary>It was placed or taken, moved for the first time, or fits now and did not before.</summary>
    public event Action? onUpdateData;

    public DecoObjectData TableData => tableData;

    /// <summary>Its own number, never given twice.</summary>
    public int Idx => saved.idx;

    /// <summary>What is seen of it; nothing while it lies in the bag.</summary>
    public DecoObject? Object { get; private set; }

    /// <summary>It stands on the island.</summary>
    public bool IsBuild { get; private set; } = saved.isBuild;

    /// <summary>Where it stands, or stood last.</summary>
    public Vector3 Position { get; private set; } = new(saved.pos.x, saved.pos.y, saved.pos.z);

    /// <summary>Degrees. At 0 it looks at the player.</summary>
    public float Rotation { get; private set; } = saved.rot;

    /// <summary>In the player's hand.</summary>
    public bool IsSelect { get; private set; }

    /// <summary>The hand has moved or turned it since it was taken or set down.</summary>
    public bool IsChangeData { get; private set; }

    /// <summary>Whether it may stand where the hand has it.</summary>
    public Fit Fit { get; private set; }

    public bool IsBuildAble => Fit == Fit.Fits;

    /// <summary>Where the hand has it.</summary>
    public Vector3 HandPosition { get; private set; }

    public float HandRotation { get; private set; }

    /// <summary>Where it is seen. Models look away from the player, pieces at him.</summary>
    internal Stand Stand => new(Object!.shape, HandPosition, HandRotation + 180);

    /// <summary>The rotation, -180 to 180, of a piece whose model is turned like that.</summary>
    internal static float Rotated(float model) => Maths.Repeat(model, 360) - 180;

    public void SetDecoObject(DecoObject decoObject)
    {
        Object = decoObject;
        decoObject.SetElement(this);
        PutBack();
    }

    public void RemoveDecoObject()
    {
        Object?.Remove();
        Object = null;
    }

    public void SelectObject() => (IsSelect, IsChangeData) = (true, false);

    /// <summary>Whatever the hand has done to it and did not confirm is undone.</summary>
    public void UnSelectObject()
    {
        (IsSelect, IsChangeData) = (false, false);
        PutBack();
    }

    public void SetPosition(Vector3 position, bool bChangeData)
    {
        HandPosition = position;
        Show(bChangeData);
    }

    public void SetRotation(float fValue, bool bChangeData)
    {
        HandRotation = fValue;
        Show(bChangeData);
    }

    /// <summary>Set down where the hand has it.</summary>
    public void Build()
    {
        (Position, Rotation) = (HandPosition, HandRotation);
        (IsBuild, IsChangeData) = (true, false);
        onUpdateData?.Invoke();
    }

    /// <summary>Back into the bag.</summary>
    public void UnBuild()
    {
        (IsBuild, IsChangeData) = (false, false);
        Rotation = HandRotation = 0;
        onUpdateData?.Invoke();
    }

    internal void SetFit(Fit fit)
    {
        if (Fit != fit)
        {
            Fit = fit;
            onUpdateData?.Invoke();
        }
    }

    private void PutBack()
    {
        (HandPosition, HandRotation, Fit) = (Position, Rotation, Fit.Fits);
        Show(false);
    }

    private void Show(bool bChangeData)
    {
        if (Object?.Object is { } body)
        {
            // Of the island, which may still be on its way.
            (body.LocalPosition, body.LocalRotation) = (HandPosition, Turn.Euler(0, HandRotation + 180, 0));
        }

        if (bChangeData && !IsChangeData)
        {
            IsChangeData = true;
            onUpdateData?.Invoke();
        }
    }
}
