/// <summary>Changes the alpha of an object's picture and text and leaves their colors alone. Both are looked for until they are found.</summary>
internal sealed class SimpleAniFader
{
    private Image? _img;
    private Label? _txt;

    public void Fade(SceneObject one, float alpha)
    {
        _img ??= one.Get<Image>();
        _txt ??= one.Get<Label>();
        if (_img is not null)
        {
            _img.Alpha = alpha;
        }

        if (_txt is not null)
        {
            _txt.Alpha = alpha;
        }
    }
}
