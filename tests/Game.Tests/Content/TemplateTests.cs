/*
 * Builds each template and each scene of the content and runs the same checks over all components
 * in them; templates with a Rect are also laid out twice. Every check adds to _faults, and so do
 * the journal's lines above Info, until the test fails with the whole list. The order in the test
 * matters: the journal is cleared after the host is up and the texts are read, and its lines are
 * collected only when everything has been built.
 */
using System.Collections;
using System.Reflection;
using Tindra.Content;

namespace Tindra.Tests;

/// <summary>Builds every template and scene, as nobody looks at all of them: names empty references, missing texts and sprites, layouts that move by themselves, and motions for which a screen would wait for ever.</summary>
public sealed class TemplateTests
{
    /// <summary>
    /// -
    /// </summary>
    private static readonly string[] Waited = ["Show", "Hide", "Close"];
    private readonly List<string> _faults = [];
    private readonly NullabilityInfoContext _nulls = new();

    [Fact]
    public void Templates_are_complete()
    {
        using var host = new Host(new HostOptions { Clock = new ManualClock(DateTime.UnixEpoch), Content = [typeof(Root).Assembly], Seed = 1 });
        var written = TextFiles.Folder("Localization").SelectMany(file => Table.Read<Line>(file.Text, file.Name)).Where(line => line.en.Length > 0).Select(line => line.key).ToHashSet();
        host.Journal.Clear();
        foreach (var path in host.Assets.TemplatePaths)
        {
            var template = Assets.Load<SceneObject>(path)!;
            CheckParts(path, template, written);
            if (template.Rect is { } rect)
            {
                CheckLayout(path, rect);
            }
        }

        // Scenes are found by their attribute, whether public or not. Such a method must be
        // static, take nothing and return SceneObject[], or making the delegate throws.
        foreach (var scene in typeof(Root).Assembly.GetTypes().SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)).Where(static method => method.IsDefined(typeof(SceneFunctionAttribute))))
        {
            Array.ForEach(scene.CreateDelegate<Func<SceneObject[]>>()(), top => CheckParts($"scene {scene.GetCustomAttribute<SceneFunctionAttribute>()!.Name}", top, written));
        }

        _faults.AddRange(host.Journal.Lines.Where(line => line.Kind != LogKind.Info).Select(line => line.Text));
        Assert.True(_faults.Count == 0, string.Join('\n', _faults));
    }

    private void CheckParts(string path, SceneObject top, HashSet<string> written)
    {
        foreach (var part in top.AllBelow<Component>())
        {
            CheckReferences(path, part);
            CheckText(path, part, written);
            CheckMotion(path, part);
            CheckLetters(path, part);
        }
    }

    /// <summary>Texts stand out from their button 3 to 1.</summary>
    private void CheckLetters(string path, Component part)
    {
        for (var above = part is Label ? part.Object.Parent : null; above is not null; above = above.Parent)
        {
            // Climbs past parents without a picture; the nearest one that has a sprite decides.
            if (above.Get<Image>() is not { Sprite: { } sprite } image)
            {
                continue;
            }

            // The background is the paper's colour, a little lighter and tinted by the image. A
            // contrast of 2.9 is a fault, 3 is enough.
            if (sprite.Drawing is ButtonPaper paper && ((Label)part).Color.Contrast(paper.Color.Lighter(0.1f).Times(image.Color)) is < 3 and var contrast)
            {
                _faults.Add($"{path}: {part.Object.Path} stands out {contrast:F1} to 1 only");
            }

            // Stops at the first picture even if it is no ButtonPaper, because that covers
            // whatever lies further up.
            return;
        }
    }

    /// <summary>Whatever may not be null is filled, and lists have no holes.</summary>
    private void CheckReferences(string path, Component part)
    {
        foreach (var field in part.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            // What heirs share, they fill themselves.
            if (field.IsPrivate || field.IsFamily || field.FieldType.IsValueType)
            {
                continue;
            }

            var value = field.GetValue(part);
            // An empty field is a fault only if its declared type forbids null, so marking it with
            // ? is how a part says that it may stay empty. A filled list is searched for holes.
            if (value is null ? _nulls.Create(field).WriteState == NullabilityState.NotNull : value is IList list && HasHole(list, field))
            {
                _faults.Add($"{path}: {part.GetType().Name}.{field.Name} of {part.Object.Path} is {(value is null ? "empty" : "full of holes")}");
            }
        }
    }

    private bool HasHole(IList list, FieldInfo field)
    {
        var state = _nulls.Create(field);
        // Arrays give their element type, generic lists their first type argument. A null in a
        // string[] is a hole, in a string?[] it is not; a list with neither kind of type is passed
        // over.
        return (state.ElementType ?? state.GenericTypeArguments.FirstOrDefault())?.WriteState == NullabilityState.NotNull && list.Contains(null);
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
        // Loops below 0 means without end. That is allowed for motions with other ids, but not for
        // the three in Waited.
        if (part is TweenPart { Loops: < 0 } tween && Waited.Contains(tween.Id))
        {
            _faults.Add($"{path}: the motion {tween.Id} of {part.Object.Path} never ends, and neither would the screen's opening or closing");
        }

        if (part is TweenPart && part.Object.Get<UIBase>() is not null)
        {
            _faults.Add($"{path}: a motion moves the screen's own frame");
        }

        // Here a missing motion is a fault too, and one endless motion among several is enough to
        // fail.
        if (part is MenuTab && part.Object.FindTweens("Close") is var exit && (exit.Length == 0 || Array.Exists(exit, static motion => motion.Loops < 0)))
        {
            _faults.Add($"{path}: the tabs {part.Object.Path} have no motion Close that ends, and would never go");
        }

        if (part is FilmPlayer { Film: null })
        {
            _faults.Add($"{path}: {part.Object.Path} has no film, and whoever waits for its end would wait for ever");
        }
    }

    private void CheckLayout(string path, Rect rect)
    {
        // The first pass at a fixed size settles the layout, and the second must then change
        // nothing. An element that moves again takes its place from its own last result and would
        // creep with each pass.
        rect.Size = new Vector2(720, 1280);
        rect.LayOutNow();
        // An object turns up once for each of its components, so doubles are removed.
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
