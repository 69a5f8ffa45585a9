namespace Tindra.Engine;

/// <summary>What the game asks of the system around it. This one does nothing: tests and tools open no browsers.</summary>
public class Doors
{
    /// <summary>An address or file that was found to be harmless.</summary>
    public virtual bool Open(string address) => false;

    /// <summary>The user's own folder for pictures, in whatever language it is called. It may still have to be made.</summary>
    public virtual string? PictureFolder => null;

    public virtual void Copy(string text) { }

    public virtual void KeepAwake(bool on) { }

    public virtual void Notify(string title, string text) { }
}
