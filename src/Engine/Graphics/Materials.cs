using System.Globalization;
using System.Numerics;

namespace Engine;

public static class Materials
{
    /// <summary>What everything is drawn with unless told otherwise.</summary>
    public static Material Sprite { get; } = new(Shader.Find("Sprite")!) { Name = "Sprite" };

    /// <summary>What figures are drawn with: they can turn grey, flash, and have a line around them.</summary>
    public static Material Figure { get; } = Assets.Load<Material>("Mat/MonsterMat")!;

    public static Material Effect { get; } = new(Shader.Find("Orvel/Effect/Blend")!) { Name = "Effect" };

    /// <summary>Adds light to what is behind it.</summary>
    public static Material Glow { get; } = new(Shader.Find("Orvel/Effect/Add")!) { Name = "Glow" };

    /// <summary>
    /// Reads a material file. Its lines hold a name and a value: the shader and the queue, then the shader's own values,
    /// which are up to four numbers or the path of a texture.
    /// </summary>
    internal static Material Read(AssetFile file)
    {
        var lines = file.Text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(l => l.Split(' ', 2)).ToArray();
        var shader = Array.Find(lines, l => l[0] == "shader")?[1] ?? throw new InvalidDataException("it names no shader");
        var material = new Material(Shader.Find(shader) ?? throw new InvalidDataException($"there is no shader {shader}"));
        foreach (var line in lines.Where(l => l[0] != "shader"))
        {
            var (name, value) = (line[0], line.Length > 1 ? line[1] : throw new InvalidDataException($"{line[0]} has no value"));
            if (name == "queue")
            {
                material.Queue = int.Parse(value, CultureInfo.InvariantCulture);
            }
            else if (TemplateValue.Numbers(value) is { Length: > 0 and <= 4 } numbers)
            {
                Array.Resize(ref numbers, 4);
                material.Values.Set(name, new Vector4(numbers));
            }
            else
            {
                var texture = file.Library.Load(value, typeof(Texture)) as Texture;
                material.Values.Set(name, texture ?? throw new InvalidDataException($"there is no texture {value}"));
            }
        }

        return material;
    }
}
