namespace BattleCore.Physics2D;

/// <summary>Handle of a collider, for the code of the battle.</summary>
public sealed class PhyGameObject(string name)
{
    public string name { get; } = name;

    public int layer { get; internal set; }

    /// <summary>The collider's body; null for the ground.</summary>
    public Body? body { get; internal set; }

    public TSVector2 Position
    {
        set => body!.Position = value;
    }

    /// <summary>Sets the direction that the collider faces, as a unit vector.</summary>
    public TSVector2 Forward
    {
        set => body!.Forward = value;
    }
}
