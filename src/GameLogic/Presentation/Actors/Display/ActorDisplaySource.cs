using ResDef;

namespace Q9Game;

/// <summary>What a player wears, from which his figure is worked out.</summary>
public sealed class ActorDisplaySource
{
    public RoleBodyType m_bodyType;
    public uint m_clothId;
    public uint m_weaponID;

    /// <summary>The fashion of the mount, as that of the wings.</summary>
    public uint m_horseID;
    public uint m_wingID;
    public uint m_equipSuitStarLv;
    public List<uint> m_faBaoNewList = [];

    /// <summary>Stands for the body of the cloth, unless 0.</summary>
    public uint m_replaceModelID;
}
