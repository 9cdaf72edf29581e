using System.Numerics;

namespace Engine;

/// <summary>A bone as it was authored, and the picture that it carries. Lengths are pixels of the pictures.</summary>
internal sealed class Bone
{
    /// <summary>Empty for the one that carries the whole figure.</summary>
    public string Name { get; set; } = "";

    public int Parent { get; set; } = -1;

    /// <summary>From the parent's joint to this one.</summary>
    public Vector2 Pos { get; set; }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float Rot { get; set; }

    public Vector2 Scale { get; set; } = Vector2.One;

    public Sprite? Sprite { get; set; }

    /// <summary>Where in the picture the joint is, as fractions from the lower left corner; without it the picture's own.</summary>
    public Vector2? Pivot { get; set; }

    /// <summary>A colour, or a name that skins give one to.</summary>
    public string Color { get; set; } = "";

    /// <summary>Bones are drawn as they are written; a higher number comes later.</summary>
    public int Order { get; set; }
}

/// <summary>The sprites and colours of one character, for bones that others share.</summary>
internal sealed class Skin
{
    public Dictionary<string, Color> Colors { get; } = [];

    /// <summary>By the index of the bone; null removes the sprite.</summary>
    public Dictionary<int, Sprite?> Sprites { get; } = [];
}
