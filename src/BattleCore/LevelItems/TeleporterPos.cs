namespace BattleCore;

/// <summary>Takes whoever stands still on it to another level item.</summary>
public sealed class TeleporterPos(BattleContext context) : LevelItemEntity(context)
{
    private readonly List<uint> m_loadingActorId = [];

    /// <summary>Fills the list with the actors whose time on the teleporter runs.</summary>
    public void GetLoadingActorIdList(List<uint> list)
    {
        list.Clear();
        list.AddRange(m_loadingActorId);
    }

    /// <summary>Battle time; 0 for an actor that isn't on it.</summary>
    public FP GetLoadingBeginTime(uint actorId) => FP.Zero;

    /// <summary>Seconds.</summary>
    public FP GetCastTime() => FP.One;
}
