namespace Engine;

/// <summary>A 2D figure of bones with sprites, skins and clips. docs/motion.md describes how it is written.</summary>
public sealed class Skeleton : EngineObject
{
    internal const string Extension = ".skeleton";

    private readonly Dictionary<string, int> m_bones = [];
    private readonly Dictionary<string, Skin> m_skins = new() { [""] = new Skin() };

    internal Skeleton() => Add(new Bone());

    /// <summary>Placeholder for a missing skeleton.</summary>
    internal static Skeleton Missing { get; } = SkeletonReader.MakeMissing();

    // The root and the default skin have no name, and come first.
    public IEnumerable<string> BoneNames => m_bones.Keys.Skip(1);

    public IEnumerable<string> SkinNames => m_skins.Keys.Skip(1);

    public IEnumerable<string> ClipNames => Clips.Clips.Select(c => c.Name);

    /// <summary>Parents come before their children.</summary>
    internal List<Bone> Bones { get; } = [];

    internal ClipSet Clips { get; } = new();

    /// <summary>The skin that all others are based on.</summary>
    internal Skin Default => m_skins[""];

    /// <summary>Any sprite of the skeleton, for its texture: all parts must lie on the same one.</summary>
    internal Sprite AnySprite { get; set; } = Sprites.Missing;

    /// <summary>Bounding rectangle of the figure in all its poses, facing either way, in units.</summary>
    internal Rect Bounds { get; set; }

    /// <returns>-1 for an unknown name.</returns>
    internal int IndexOf(string bone) => m_bones.GetValueOrDefault(bone, -1);

    internal Skin? FindSkin(string name) => m_skins.GetValueOrDefault(name);

    internal Skin AddSkin(string name) => m_skins.TryGetValue(name, out var skin) ? skin : m_skins[name] = new Skin();

    internal void Add(Bone bone)
    {
        m_bones[bone.Name] = Bones.Count;
        Bones.Add(bone);
    }

    internal Color ColorOf(Bone bone, Skin skin) =>
        bone.Color.Length == 0 ? Color.White
        : skin.Colors.TryGetValue(bone.Color, out var own) ? own
        : Default.Colors.TryGetValue(bone.Color, out var shared) ? shared
        : Color.TryParse(bone.Color, out var plain) ? plain : Color.White;

    internal Sprite? SpriteOf(int bone, Skin skin) =>
        skin.Sprites.TryGetValue(bone, out var own) ? own : Default.Sprites.TryGetValue(bone, out var shared) ? shared : Bones[bone].Sprite;
}
