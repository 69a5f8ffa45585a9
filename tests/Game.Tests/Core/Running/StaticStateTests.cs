using System.CodeDom.Compiler;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Tindra.Tests;

/// <summary>Many games run in one process, so what changes while one runs hangs on its host. A static field that changes mixes them up, sooner or later.</summary>
public sealed class StaticStateTests
{
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The fields that may change, and why.</summary>
    private static readonly Dictionary<string, string> Allowed = new()
    {
        ["Tindra.Engine.Host._current"] = "the way from a thread to its game",
        ["Tindra.Engine.Host._kinds"] = "numbers kinds of objects, the same for all games",
        ["Tindra.Engine.SceneObject._lastId"] = "ids are never used twice in a process",
        ["Tindra.Engine.Mesh._last"] = "ids are never used twice in a process",
        ["Tindra.Engine.LiveReload._version"] = "counts changes of the code, which all games share",
        ["Tindra.Engine.Maker._building"] = "set only while a template function runs",
        ["Tindra.Engine.DayLight._last"] = "the latest answer, found by its question",
        ["Tindra.Engine.TextSetter.One"] = "a lock",
        ["Tindra.Engine.Typefaces.<Shared>k__BackingField"] = "told its writing anew for every text, under that lock",
        ["Tindra.Engine.WindowTrouble.<Opened>k__BackingField"] = "counts windows, of which a process has one at a time",
        ["Tindra.Engine.Web.Client"] = "connections are shared, requests are not",
    };

    /// <summary>Set while they are written down in code, never after.</summary>
    private static readonly Type[] Settled = [typeof(Sprite), typeof(Clip), typeof(Curve), typeof(Skeleton), typeof(JsonSerializerOptions), typeof(EnumerationOptions)];

    /// <summary>Filled while the program runs, but with what is the same for every game.</summary>
    private static readonly Type[] Caches = [typeof(Lazy<>), typeof(ConcurrentDictionary<,>), typeof(ConditionalWeakTable<,>)];

    /// <summary>Views that offer no way to write.</summary>
    private static readonly Type[] Views = [typeof(IReadOnlyList<>), typeof(IReadOnlyDictionary<,>)];

    private static readonly Assembly[] Ours = [typeof(Host).Assembly, typeof(Main).Assembly, typeof(Content.Root).Assembly, typeof(Server.GameServer).Assembly];

    [Fact]
    public void What_changes_hangs_on_the_host()
    {
        var changing = from assembly in Ours
                       from type in assembly.GetTypes()
                       where !type.IsDefined(typeof(CompilerGeneratedAttribute)) && !type.IsDefined(typeof(GeneratedCodeAttribute))
                       from field in type.GetFields(Own | BindingFlags.Static)
                       where !field.IsLiteral && !(field.IsInitOnly && IsFixed(field.FieldType, []))
                       select $"{type.FullName}.{field.Name}";
        Assert.Equal(Allowed.Keys.Order(StringComparer.Ordinal), changing.Order(StringComparer.Ordinal));
    }

    /// <summary>Whether nothing in it can be set once it is made. Arrays count as the tables that they are written as.</summary>
    private static bool IsFixed(Type type, HashSet<Type> seen)
    {
        if (type.IsArray)
        {
            return IsFixed(type.GetElementType()!, seen);
        }

        var kind = type.IsGenericType ? type.GetGenericTypeDefinition() : type;
        return !seen.Add(type)
            || type.IsPrimitive || type.IsInterface && !type.IsGenericType || type == typeof(string)
            || type.IsAssignableTo(typeof(Delegate)) || type.IsAssignableTo(typeof(MemberInfo))
            || Caches.Contains(kind)
            || Array.Exists(Settled, type.IsAssignableTo)
            || Views.Contains(kind) && type.GetGenericArguments().All(part => IsFixed(part, seen))
            || Fields(type).All(field => (field.IsInitOnly || type.IsValueType) && IsFixed(field.FieldType, seen));
    }

    private static IEnumerable<FieldInfo> Fields(Type type)
    {
        for (var level = type; level is not null; level = level.BaseType)
        {
            foreach (var field in level.GetFields(Own | BindingFlags.Instance))
            {
                yield return field;
            }
        }
    }
}
