namespace BattleCore;

/// <summary>The car that players escort. It comes with the escort levels; until then none can be created.</summary>
public sealed class EscortCarEntity(BattleContext context) : ActorEntity(context)
{
    public override ActorEntityType ActorType => ActorEntityType.EscortCar;

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityEscortCard;

    public uint ModelID { get; private set; }

    /// <summary>Where the car has to go and whether it is there.</summary>
    public EscortCarRuntimeInfo? GetEscortCarRuntimeInfo() => null;

    /// <summary>Whether a player is near enough for the car to drive on.</summary>
    public bool CheckEscortCarMove() => false;

    protected override bool OnCreate(ActorEntityCreateData createData) => false;
}

public sealed record EscortCarRuntimeInfo(int m_state, TSVector2 m_targetPosition)
{
    /// <summary>The state of a car that waits at a point until it is taken.</summary>
    public const int Occupying = 1;
}
