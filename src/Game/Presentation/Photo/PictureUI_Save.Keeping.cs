/// <summary>The picture becomes a file of the player's.</summary>
public partial class PictureUI_Save
{
    /// <summary>What has become of it, in one sentence below the picture.</summary>
    internal LocalFont warningPopup = null!;

    /// <summary>Tells what can be done. It goes with the first answer.</summary>
    internal SceneObject hint = null!;

    /// <summary>The disk's answer comes when it has written everything.</summary>
    private Task<Exception?>? _writing;

    public void OnClickBtnSave()
    {
        if (IsCapture || _captureImage is not { } picture)
        {
            return;
        }

        if (App.Device.Doors.PictureFolder is not { } pictures)
        {
            Say("local_picture_closed");
            return;
        }

        var (folder, name) = (Path.Combine(pictures, PictureData.AlbumName), PictureData.FileName);
        Write(() => PictureData.Keep(picture, folder, name), () =>
        {
            (saveButton.Object.Active, leaveButton.Object.Active) = (false, true);
            Say("local_picture_saved");
        });
    }

    /// <summary>A copy lies alone where the file manager opens, to be handed on from there.</summary>
    public void OnClickBtnTotalShare()
    {
        if (IsCapture || _captureImage is not { } picture || Cache.Shared is not { } folder)
        {
            return;
        }

        Write(() => PictureData.Share(picture, folder), () => Say(App.Device.Doors.Open(folder) ? null : "local_picture_unopened"));
    }

    /// <summary>Whoever closes the game right after "Keep" finds the picture all the same.</summary>
    protected override void OnQuitting() => _writing?.Wait();

    private void Write(Func<Exception?> write, Action done)
    {
        saveButton.Interactable = false;
        Say(null);
        Run(Steps());

        IEnumerable<Wait> Steps()
        {
            var writing = _writing = Task.Run(write);
            yield return Next.While(() => !writing.IsCompleted);
            _writing = null;
            saveButton.Interactable = true;
            if (writing.Result is not { } trouble)
            {
                done();
                yield break;
            }

            Log.Warn($"The picture is no file yet: {trouble.Message}");
            Say(PictureData.IsDiskFull(trouble) ? "local_picture_full" : "local_picture_closed");
        }
    }

    private void Say(string? key)
    {
        warningPopup.Object.Active = key is not null;
        if (key is not null)
        {
            warningPopup.SetLocalizedText(key);
            if (hint.Alive())
            {
                hint.Active = false;
            }
        }
    }
}
