namespace BattleCore.Physics2D;

/// <summary>
/// The bodies of one battle, for ray casts. There is no simulation: bodies are added and removed when their owner processes the
/// changes, and only one ray is cast at a time.
/// </summary>
public sealed class World
{
    private readonly List<Body> _bodyAddList = [];
    private readonly List<Body> _bodyRemoveList = [];
    private readonly DynamicTree<Fixture>.RayCastCallback _rayCastCallbackWrapper;
    private RayHit? _rayCastCallback;

    public World() => _rayCastCallbackWrapper = OnProxyHit;

    /// <summary>Called for each hit. Returns the fraction at which to cut the ray off, 0 to end the search, or a negative number to ignore the hit.</summary>
    public delegate FP RayHit(Fixture fixture, in TSVector2 point, in TSVector2 normal, FP fraction);

    public List<Body> BodyList { get; } = new(32);

    internal DynamicTree<Fixture> Tree { get; } = new();

    public void AddBody(Body body)
    {
        if (!_bodyAddList.Contains(body))
            _bodyAddList.Add(body);
    }

    public void RemoveBody(Body body)
    {
        if (!_bodyRemoveList.Contains(body))
            _bodyRemoveList.Add(body);
    }

    public void ProcessChanges()
    {
        ProcessAddedBodies();
        ProcessRemovedBodies();
    }

    public void ProcessAddedBodies()
    {
        BodyList.AddRange(_bodyAddList);
        _bodyAddList.Clear();
    }

    public void ProcessRemovedBodies()
    {
        foreach (var body in _bodyRemoveList)
        {
            if (_bodyAddList.Remove(body) || BodyList.Remove(body))
                body.DestroyFixtures();
        }

        _bodyRemoveList.Clear();
    }

    public void Clear()
    {
        ProcessChanges();
        for (var i = BodyList.Count - 1; i >= 0; i--)
            RemoveBody(BodyList[i]);

        ProcessChanges();
    }

    public void RayCast(RayHit callback, in TSVector2 point1, in TSVector2 point2, int layerMask, int exceptTag)
    {
        _rayCastCallback = callback;
        Tree.RayCast(_rayCastCallbackWrapper, new RayCastInput(FP.One, point1, point2, exceptTag), layerMask);
        _rayCastCallback = null;
    }

    private FP OnProxyHit(in RayCastInput input, int proxyId, int layerMask)
    {
        var fixture = Tree.GetUserData(proxyId);
        var isExcepted = fixture.CollisionTag != 0 && fixture.CollisionTag == input.ExceptTag;
        if ((layerMask & fixture.CollisionCategories) == 0 || isExcepted || !fixture.RayCast(out var output, input))
            return input.MaxFraction;

        var point = (FP.One - output.Fraction) * input.Point1 + output.Fraction * input.Point2;
        return _rayCastCallback!(fixture, point, output.Normal, output.Fraction);
    }
}
