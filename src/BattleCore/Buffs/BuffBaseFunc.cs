namespace BattleCore;

/// <summary>Something that a buff does while it is on its owner.</summary>
public abstract class BuffBaseFunc(ActorEntity owner, BuffFuncData config)
{
    protected ActorEntity m_owner { get; } = owner;

    protected BuffFuncData m_config { get; } = config;

    public abstract void OnCreate();

    public abstract void OnDestroy();
}
