/*
 * Adjusts the serializer's contract of each object type through a modifier that Json.Options
 * installs with the resolver. Shape drops what is no storable field, numbers the remaining fields
 * and wraps their accessors, so that null is replaced when writing and skipped when reading.
 */
using System.Collections;
using System.Reflection;
using System.Text.Json.Serialization.Metadata;

namespace Tindra.Engine;

/// <summary>Which members a record has in JSON, in which order, and what stands there for absent ones.</summary>
internal static class RecordShape
{
    public static IJsonTypeInfoResolver Resolver() => new DefaultJsonTypeInfoResolver { Modifiers = { Shape } };

    private static void Shape(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object)
        {
            return;
        }

        // Backward, because RemoveAt shifts the members behind it.
        for (var i = type.Properties.Count - 1; i >= 0; i--)
        {
            var member = type.Properties[i];
            if (member.AttributeProvider is not FieldInfo field || !Storable(field.FieldType))
            {
                type.Properties.RemoveAt(i);
                continue;
            }

            // The serializer sorts by this number. A class directly under object has depth 1, so
            // its fields start at 10000 and those of a class derived from it at 20000. This holds
            // while a type declares no more than 10,000 fields.
            member.Order = Depth(field.DeclaringType!) * 10_000 + Array.IndexOf(OwnFields(field.DeclaringType!), field.Name);
            // Strings are left to TextForm, which has its own answer to null.
            if (!field.FieldType.IsValueType && field.FieldType != typeof(string))
            {
                FillAbsent(member, field.FieldType);
            }
        }
    }

    private static void FillAbsent(JsonPropertyInfo member, Type kind)
    {
        if (member.Get is { } get)
        {
            // Only the output gets the empty value; the record keeps its null.
            member.Get = record => get(record) ?? Empty(kind);
        }

        if (member.Set is { } set)
        {
            member.Set = (record, value) =>
            {
                // A null in the text thus acts like a missing member: the constructor's value
                // stays.
                if (value is not null)
                {
                    DropAbsent(value);
                    set(record, value);
                }
            };
        }
    }

    /// <summary>Code that walks a list of records need not expect holes in it.</summary>
    private static void DropAbsent(object value)
    {
        // Arrays are skipped because they cannot shrink, and a List<int?> keeps its nulls.
        if (value is IList { IsFixedSize: false } list && !value.GetType().GetGenericArguments()[0].IsValueType)
        {
            for (var i = list.Count - 1; i >= 0; i--)
            {
                if (list[i] is null)
                {
                    list.RemoveAt(i);
                }
            }
        }
    }

    /// <summary>
    /// Interfaces, abstract classes and classes without a parameterless constructor give null,
    /// which is then written as null.
    /// </summary>
    private static object? Empty(Type kind) =>
        kind.IsArray ? Array.CreateInstance(kind.GetElementType()!, 0)
        : kind.GetConstructor(Type.EmptyTypes) is not null && !kind.IsAbstract ? Activator.CreateInstance(kind)
        : null;

    private static bool Storable(Type kind) =>
        !typeof(Delegate).IsAssignableFrom(kind) && !typeof(Component).IsAssignableFrom(kind) && kind != typeof(SceneObject)
        && (!kind.IsInterface || typeof(IEnumerable).IsAssignableFrom(kind));

    private static int Depth(Type type) => type.BaseType is { } above ? Depth(above) + 1 : 0;

    /// <summary>
    /// Reflection promises no order, so the metadata token supplies that of declaration.
    /// </summary>
    private static string[] OwnFields(Type type) =>
        [.. type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly).OrderBy(field => field.MetadataToken).Select(field => field.Name)];
}
