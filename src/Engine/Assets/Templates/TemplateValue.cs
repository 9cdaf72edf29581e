using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>
/// Parses the values of attributes. Numbers are separated by commas, items of a list by semicolons. Margins are one number for all sides, two for
/// horizontal and vertical, or four for left, bottom, right and top.
/// </summary>
internal static class TemplateValue
{
    /// <summary>Largest number of names that an error message lists.</summary>
    private const int c_shortList = 16;

    private static readonly Dictionary<Type, Func<string, object?>> s_readers = new()
    {
        [typeof(string)] = s => s.Replace("\\n", "\n"),
        [typeof(bool)] = s => s switch { "true" => true, "false" => false, _ => null },
        [typeof(float)] = s => ParseNumbers(s) is [var v] ? v : null,
        [typeof(Vector2)] = s => ParseNumbers(s) switch { [var a] => new Vector2(a), [var x, var y] => new Vector2(x, y), _ => null },
        [typeof(Vector3)] = s => ParseNumbers(s) switch
        {
            [var a] => new Vector3(a),
            [var x, var y] => new Vector3(x, y, 0),
            [var x, var y, var z] => new Vector3(x, y, z),
            _ => null,
        },
        [typeof(Sides)] = s => ParseNumbers(s) switch
        {
            [var all] => new Sides(all),
            [var x, var y] => new Sides(x, y, x, y),
            [var left, var bottom, var right, var top] => new Sides(left, bottom, right, top),
            _ => null,
        },
        [typeof(Color)] = s => Color.TryParse(s, out var v) ? v : null,
        [typeof(Sprite)] = s => s == Sprites.Missing.Name ? Sprites.Missing : Sprites.Find(s),
        [typeof(Shader)] = Shader.Find,
        [typeof(Curve)] = s => Curve.Parse(s) ?? Assets.Load<Curve>(s),
        [typeof(ColorCurve)] = ColorCurve.Parse,
        [typeof(ParticleValue)] = s => ParticleValue.Parse(s),
        [typeof(ParticleBurst)] = s => ParticleBurst.Parse(s),
    };

    /// <returns>Null when the text is no such value. References to other nodes are not read here.</returns>
    public static object? Read(string text, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (s_readers.TryGetValue(type, out var reader))
            return reader(text);

        if (type.IsEnum)
            return Enum.TryParse(type, text.Replace(' ', ','), ignoreCase: true, out var value) ? value : null;

        if (ItemType(type) is { } item)
            return ReadList(text, type, item);

        return type.IsSubclassOf(typeof(EngineObject)) ? Assets.Library.Load(text, type) : Parse(text, type);
    }

    /// <summary>The error message for a text that is no value of the type, with all names of a short enum.</summary>
    public static string DescribeError(string text, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? ItemType(type) ?? type;
        var known = type.IsEnum && Enum.GetNames(type) is { Length: <= c_shortList } names ? $", only {string.Join(", ", names.Select(InAttribute))}" : "";
        return $"there is no {type.Name} \"{text}\"{known}";

        static string InAttribute(string name) => char.ToLowerInvariant(name[0]) + name[1..];
    }

    /// <summary>The placeholder for a missing value.</summary>
    public static object? MissingOf(Type type) => type == typeof(Sprite) ? Sprites.Missing : type == typeof(Skeleton) ? Skeleton.Missing : null;

    /// <summary>Copies lists, so that they aren't shared by all copies of a template.</summary>
    public static object? CopyLists(object? value) => value switch
    {
        Array array => array.Clone(),
        IList list => Activator.CreateInstance(list.GetType(), list),
        _ => value,
    };

    public static float[] ParseNumbers(string text)
    {
        var parts = text.Split(',');
        var numbers = new float[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            if (!float.TryParse(parts[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]) || !float.IsFinite(numbers[i]))
                return [];
        }

        return numbers;
    }

    /// <summary>Calls the type's own TryParse, so that any type with one can be used in templates.</summary>
    private static object? Parse(string text, Type type)
    {
        var read = type.GetMethod("TryParse", [typeof(string), typeof(IFormatProvider), type.MakeByRefType()]);
        var values = new object?[] { text, CultureInfo.InvariantCulture, null };
        return read?.Invoke(null, values) is true ? values[2] : null;
    }

    private static Type? ItemType(Type type)
    {
        if (type.IsArray)
            return type.GetElementType();

        var kind = type.IsGenericType ? type.GetGenericTypeDefinition() : null;
        return kind == typeof(List<>) || kind == typeof(IReadOnlyList<>) ? type.GetGenericArguments()[0] : null;
    }

    private static object? ReadList(string text, Type type, Type itemType)
    {
        var items = text.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(t => Read(t, itemType)).ToArray();
        if (items.Contains(null))
            return null;

        var array = Array.CreateInstance(itemType, items.Length);
        items.CopyTo(array, 0);
        return type.IsInstanceOfType(array) ? array : Activator.CreateInstance(type, array);
    }
}
