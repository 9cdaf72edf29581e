namespace BattleCore.Physics2D;

/// <summary>A collider with position and rotation. It moves only when its owner moves it.</summary>
public sealed class Body
{
    private readonly List<Fixture> _fixtures = [];
    private Transform _xf;
    private bool _enabled = true;

    /// <summary>Creates a body in a world. The forward direction is a unit vector, and the body's local x axis.</summary>
    public Body(World world, in TSVector2 position, in TSVector2 forward, object? userData)
    {
        World = world;
        UserData = userData;
        _xf = new Transform(position, new Rot(forward));
        world.AddBody(this);
    }

    public World World { get; }

    public object? UserData { get; }

    public BodyType BodyType { get; set; }

    public IReadOnlyList<Fixture> FixtureList => _fixtures;

    public Transform Transform => _xf;

    public TSVector2 Position
    {
        get => _xf.p;
        set => SetTransform(value, Forward);
    }

    public TSVector2 Forward
    {
        get => new(_xf.q.c, _xf.q.s);
        set => SetTransform(_xf.p, value);
    }

    /// <summary>Whether rays can hit the body.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;

            _enabled = value;
            foreach (var fixture in _fixtures)
            {
                if (value)
                    fixture.CreateProxies();
                else
                    fixture.DestroyProxies();
            }
        }
    }

    public int CollisionCategories
    {
        set => _fixtures.ForEach(fixture => fixture.CollisionCategories = value);
    }

    public int CollisionTag
    {
        set => _fixtures.ForEach(fixture => fixture.CollisionTag = value);
    }

    public void SetTransform(in TSVector2 position, in TSVector2 forward)
    {
        _xf = new Transform(position, new Rot(forward));
        foreach (var fixture in _fixtures)
            fixture.Synchronize();
    }

    /// <summary>The fixture is visible to rays immediately.</summary>
    public Fixture CreateFixture(Shape shape)
    {
        var fixture = new Fixture(this, shape);
        if (_enabled)
            fixture.CreateProxies();

        _fixtures.Add(fixture);
        return fixture;
    }

    internal void DestroyFixtures()
    {
        foreach (var fixture in _fixtures)
            fixture.DestroyProxies();

        _fixtures.Clear();
    }
}
