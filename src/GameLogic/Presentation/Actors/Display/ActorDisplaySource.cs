using ResDef;

namespace Q9Game;

/// <summary>A player's equipment, from which his models are determined.</summary>
public sealed class ActorDisplaySource
{
    public RoleBodyType m_bodyType;
    /// <summary>Id of a garment or of an outfit.</summary>
    public uint m_clothId;
    public uint m_weaponID;

    /// <summary>Fashion id, as for the wings.</summary>
    public uint m_horseID;
    public uint m_wingID;
    public uint m_equipSuitStarLv;
    public List<uint> m_faBaoNewList = [];

    /// <summary>Model that replaces the body, unless 0.</summary>
    public uint m_replaceModelID;
}
