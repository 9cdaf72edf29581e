namespace BattleCore;

/// <summary>Chooses the rules of a level by its type. A type without an entry can't be started.</summary>
public sealed class BattleLevelLogicFactory
{
    private readonly Dictionary<LevelLogicType, Func<BattleContext, BattleLevelLogic>> m_dictCreate = [];

    public void Reg(LevelLogicType type, Func<BattleContext, BattleLevelLogic> create) => m_dictCreate[type] = create;

    public void CopyFrom(BattleLevelLogicFactory other)
    {
        foreach ((LevelLogicType type, Func<BattleContext, BattleLevelLogic> create) in other.m_dictCreate)
            m_dictCreate[type] = create;
    }

    public BattleLevelLogic? Create(LevelLogicType type, BattleContext context) =>
        m_dictCreate.TryGetValue(type, out Func<BattleContext, BattleLevelLogic>? create) ? create(context) : null;
}
