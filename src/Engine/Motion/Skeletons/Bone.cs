using System.Numerics;

namespace Engine;

/// <summary>A bone of a skeleton, and its sprite. Lengths are in pixels of the sprites.</summary>
internal sealed class Bone
{
    /// <summary>The name of the bone; empty for the root.</summary>
    public string Name { get; set; } = "";

    /// <summary>Index of the parent; -1 for the root.</summary>
    public int Parent { get; set; } = -1;

    /// <summary>Offset from the parent's joint.</summary>
    public Vector2 Pos { get; set; }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float Rot { get; set; }

    public Vector2 Scale { get; set; } = Vector2.One;

    public Sprite? Sprite { get; set; }

    /// <summary>The joint's place in the sprite, as fractions from the lower left corner; null for the sprite's pivot.</summary>
    public Vector2? Pivot { get; set; }

    /// <summary>A colour, or the name of a colour that skins define.</summary>
    public string Color { get; set; } = "";

    /// <summary>Draw order. Bones with the same order are drawn in the order of the skeleton's file.</summary>
    public int Order { get; set; }
}

/// <summary>The sprites and colours of one character. Several characters can share the same bones.</summary>
internal sealed class Skin
{
    public Dictionary<string, Color> Colors { get; } = [];

    /// <summary>Sprites by the index of their bone; null removes the bone's sprite.</summary>
    public Dictionary<int, Sprite?> Sprites { get; } = [];
}
