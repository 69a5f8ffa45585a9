using System.Reflection;
using Tindra.Content;

namespace Tindra.Tests;

/// <summary>Builds every template, as nobody looks at all of them: names empty references, missing texts and sprites, layouts that move by themselves, and motions for which a screen would wait for ever.</summary>
public sealed class TemplateTests
{
    private static readonly string[] Waited = ["Show", "Hide"];
    private readonly List<string> _faults = [];
    private readonly NullabilityInfoContext _nulls = new();

    [Fact]
    public void Templates_are_complete()
    {
        using var host = new Host(new HostOptions { Clock = new ManualClock(DateTime.UnixEpoch), Content = [typeof(Root).Assembly], Seed = 1 });
        var written = TextFiles.Folder("Texts").SelectMany(file => Table.Read<Line>(file.Text, file.Name)).Where(line => line.en.Length > 0).Select(line => line.key).ToHashSet();
        host.Journal.Clear();
        foreach (var path in host.Assets.TemplatePaths)
        {
            var template = Assets.Load<SceneObject>(path)!;
            foreach (var part in template.AllBelow<Component>())
            {
                CheckReferences(path, part);
                CheckText(path, part, written);
                CheckMotion(path, part);
            }

            if (template.Rect is { } rect)
            {
                CheckLayout(path, rect);
            }
        }

        _faults.AddRange(host.Journal.Lines.Where(line => line.Kind != LogKind.Info).Select(line => line.Text));
        Assert.True(_faults.Count == 0, string.Join('\n', _faults));
    }

    /// <summary>Whatever may not be null is filled.</summary>
    private void CheckReferences(string path, Component part)
    {
        foreach (var field in part.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            if (!field.IsPrivate && !field.FieldType.IsValueType && field.GetValue(part) is null && _nulls.Create(field).WriteState == NullabilityState.NotNull)
            {
                _faults.Add($"{path}: {part.GetType().Name}.{field.Name} of {part.Object.Path} is empty");
            }
        }
    }

    private void CheckText(string path, Component part, HashSet<string> written)
    {
        if (part is LocalFont { _localKey.Length: > 0 } text && !written.Contains(text._localKey))
        {
            _faults.Add($"{path}: the text {text._localKey} is not written");
        }
    }

    private void CheckMotion(string path, Component part)
    {
        if (part is TweenPart { Loops: < 0 } tween && Waited.Contains(tween.Id))
        {
            _faults.Add($"{path}: the motion {tween.Id} of {part.Object.Path} never ends, and neither would the screen's opening or closing");
        }
    }

    private void CheckLayout(string path, Rect rect)
    {
        rect.Size = new Vector2(720, 1280);
        rect.LayOutNow();
        var elements = rect.Object.AllBelow<Component>().Select(part => part.Object).Distinct().ToArray();
        var before = Array.ConvertAll(elements, one => (one.LocalPosition, one.Rect?.Size));
        rect.LayOutNow();
        for (var i = 0; i < elements.Length; i++)
        {
            if ((elements[i].LocalPosition, elements[i].Rect?.Size) != before[i])
            {
                _faults.Add($"{path}: {elements[i].Path} moves when it is laid out again");
            }
        }
    }

    private sealed class Line
    {
        public string note = "", key = "", ko = "", en = "";
    }
}
