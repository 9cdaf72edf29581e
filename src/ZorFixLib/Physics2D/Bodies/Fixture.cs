namespace BattleCore.Physics2D;

/// <summary>One shape of a body and its entry in the world's tree.</summary>
public sealed class Fixture(Body body, Shape shape)
{
    private const int c_noProxy = -1;

    private int _proxyId = c_noProxy;

    public Body Body { get; } = body;

    public Shape Shape { get; } = shape;

    /// <summary>Bit mask of the collider's layers.</summary>
    public int CollisionCategories { get; set; } = 1;

    /// <summary>Tag by which a ray can ignore the collider; 0 for none.</summary>
    public int CollisionTag { get; set; }

    internal void CreateProxies() => _proxyId = Body.World.Tree.AddProxy(Shape.ComputeAABB(Body.Transform), this);

    internal void DestroyProxies()
    {
        if (_proxyId == c_noProxy)
            return;

        Body.World.Tree.RemoveProxy(_proxyId);
        _proxyId = c_noProxy;
    }

    internal void Synchronize()
    {
        if (_proxyId != c_noProxy)
            Body.World.Tree.MoveProxy(_proxyId, Shape.ComputeAABB(Body.Transform), TSVector2.zero);
    }

    internal bool RayCast(out RayCastOutput output, in RayCastInput input) => Shape.RayCast(out output, input, Body.Transform);
}
