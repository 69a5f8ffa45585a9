/// <summary>A part of the island that is open. It carries the ground of the look that is seen.</summary>
public class DecoPlaceObject : SWLandObject
{
    internal Vector3 _startPosition, _startAngle;
    internal Vector3 _startScale = Vector3.One;

    /// <summary>Grounds lie below it.</summary>
    internal SceneObject? _groundParent;

    /// <summary>Columns for the player's camera.</summary>
    internal List<CameraColumnParam> _paramInfoList = [];

    /// <summary>Where pieces may stand.</summary>
    internal Plot[] ground = [];

    private DecoThemeObject? _applyThemeObject, _previewThemeObject;

    /// <summary>The look before, until the new one is there.</summary>
    private DecoThemeObject? _replaced;

    public int Id => _id;

    public override void Init(int id)
    {
        base.Init(id);
        (Object.LocalPosition, Object.LocalEuler, Object.LocalScale) = (_startPosition, _startAngle, _startScale);
        if (_groundParent is not null)
        {
            _groundParent.LocalPosition = default;
        }
    }

    public override void Remove() => (_applyThemeObject, _previewThemeObject) = (null, null);

    public override void OnStartComplete(bool updateGraph)
    {
        if (updateGraph)
        {
            UpdateGraphData();
        }

        CameraManager.Instance.AddPlaceCameraData(_paramInfoList);
    }

    /// <summary>The ground of the chosen look.</summary>
    public void ApplyThemeObject(DecoThemeObject? theme)
    {
        DropPreview();
        _applyThemeObject = theme;
        Lay(theme);
    }

    /// <summary>Another look comes over the chosen one.</summary>
    public void SetPreveiwThemeObject(DecoThemeObject? theme)
    {
        DropPreview();
        _previewThemeObject = theme;
        Lay(theme);
        theme?.Come(() => Settle(theme));
    }

    /// <summary>What was tried on is chosen.</summary>
    public void ChangeThemeObject()
    {
        if (_previewThemeObject is not { } chosen)
        {
            return;
        }

        // Whoever chooses again before the last look was there leaves out the one between.
        _replaced?.Object.Destroy();
        (_replaced, _applyThemeObject, _previewThemeObject) = (_applyThemeObject, chosen, null);
        if (!chosen.IsComing)
        {
            Settle(chosen);
        }
    }

    public void ReturnOriginTheme()
    {
        Show(_applyThemeObject, true);
        DropPreview();
    }

    public void UpdateGraphData() => _applyThemeObject?.UpdateGraphData();

    /// <summary>A ground is there as a whole: nothing below it is seen any more.</summary>
    private void Settle(DecoThemeObject theme)
    {
        if (theme == _applyThemeObject)
        {
            _replaced?.Object.Destroy();
            _replaced = null;
        }
        else if (theme == _previewThemeObject)
        {
            Show(_applyThemeObject, false);
        }
    }

    private static void Show(DecoThemeObject? theme, bool isSeen)
    {
        if (theme.Alive())
        {
            theme.Object.Active = isSeen;
        }
    }

    private void Lay(DecoThemeObject? theme)
    {
        theme?.Object.SetParent(_groundParent ?? Object);
        theme?.Object.ResetPlacement();
    }

    private void DropPreview()
    {
        _previewThemeObject?.Go();
        _previewThemeObject = null;
    }
}
