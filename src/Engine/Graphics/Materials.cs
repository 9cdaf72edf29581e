using System.Numerics;

namespace Engine;

/// <summary>The engine's own materials, and the reader of material files.</summary>
public static class Materials
{
    /// <summary>The default material.</summary>
    public static Material Sprite { get; } = new(Shader.Find("Sprite")!) { Name = "Sprite" };

    /// <summary>Material of figures, which can turn grey, flash and have an outline.</summary>
    public static Material Figure { get; } = Assets.Load<Material>("Mat/MonsterMat")!;

    public static Material Effect { get; } = new(Shader.Find("Orvel/Effect/Blend")!) { Name = "Effect" };

    /// <summary>Adds light to what is behind it.</summary>
    public static Material Glow { get; } = new(Shader.Find("Orvel/Effect/Add")!) { Name = "Glow" };

    /// <summary>Default material of lines and trails.</summary>
    public static Material Stroke { get; } = new(Shader.Find("Orvel/Effect/Stroke")!) { Name = "Stroke" };

    /// <summary>
    /// Reads a material file. Its lines hold a name and a value: the shader and the queue, then the shader's own values,
    /// which are up to four numbers or the path of a texture.
    /// </summary>
    internal static Material Read(AssetFile file)
    {
        var lines = file.Text.Split('\n', StringSplitOptions.TrimEntries).Select(l => l.Split(' ', 2)).ToArray();
        var shader = Array.Find(lines, l => l[0] == "shader")?.ElementAtOrDefault(1) ?? throw new InvalidDataException("it names no shader");
        var material = new Material(Shader.Find(shader) ?? throw new InvalidDataException($"there is no shader {shader}"));
        foreach (var (number, line) in lines.Index().Where(l => l.Item[0] is not ("shader" or "")))
        {
            if (Set(material, line[0], line.Length > 1 ? line[1] : "", file.Library) is { } problem)
                Log.Error($"{file.Path}.material({number + 1}): {problem}");
        }

        return material;
    }

    /// <returns>What is wrong with the line, or null.</returns>
    private static string? Set(Material material, string name, string value, AssetLibrary library)
    {
        var numbers = TemplateValue.ParseNumbers(value) is { Length: > 0 and <= 4 } some ? some : null;
        if (name == "queue")
        {
            if (numbers is not [var queue])
                return $"\"{value}\" is no queue";

            material.Queue = (int)queue;
        }
        else if (!material.Shader.UsesValue(name))
        {
            return $"{material.Shader.Name} has no {name}";
        }
        else if (numbers is not null)
        {
            Array.Resize(ref numbers, 4);
            material.Values.Set(name, new Vector4(numbers));
        }
        else if (library.Load(value, typeof(Texture)) is Texture texture)
        {
            material.Values.Set(name, texture);
        }
        else
        {
            return $"there is no texture {value}";
        }

        return null;
    }
}
