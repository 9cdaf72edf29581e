namespace BattleCore.Physics2D;

/// <summary>Handle of a collider, for the code of the battle.</summary>
public sealed class PhyGameObject(string name)
{
    public string name { get; } = name;

    public int layer { get; internal set; }

    /// <summary>Null for the ground.</summary>
    public Body? body { get; internal set; }

    public TSVector2 Position
    {
        set => body!.Position = value;
    }

    /// <summary>Takes a unit vector.</summary>
    public TSVector2 Forward
    {
        set => body!.Forward = value;
    }
}
