namespace BattleCore.Physics2D;

/// <summary>A collider as the battle holds it.</summary>
public sealed class PhyGameObject(string name)
{
    public string name { get; } = name;

    public int layer { get; internal set; }

    /// <summary>Missing for the ground.</summary>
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
