/// <summary>Covers the screen from the start of the boot until the title. It opens before there are texts.</summary>
public class BTSLoadingUI : UIBase
{
    internal Label tfLoading = null!;

    /// <param name="percent">0 to 1.</param>
    public void UpdateLoading(float percent) => tfLoading.Text = $"{(int)(percent * 100)}%";

    public void ShowFailure(string step)
    {
        Localization.Instance.Init();
        tfLoading.Text = $"{Localization.Instance.GetLocalText("local_start_failed_desc")}\n({step})";
    }

    public override void Init() { }

    public override void Remove() { }

    public override void OnOpenEnd()
    {
        base.OnOpenEnd();
        if (UIManager.Instance.startBackground is { } background)
        {
            background.Active = false;
        }
    }
}
