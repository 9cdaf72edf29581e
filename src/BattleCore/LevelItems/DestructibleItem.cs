namespace BattleCore;

/// <summary>
/// A destructible map item, implemented as a monster that exists while its map tile is loaded. Once destroyed, it may respawn
/// after a delay when the tile is loaded again.
/// </summary>
internal sealed class DestructibleItem(BattleLevelLogic logic, uint uid, ulong placeKey, MapItemCfg cfg, TSVector position)
{
    private MonsterEntity? m_monster;
    private FP m_reBornTime; // battle time of its respawn; 0 until it is destroyed for the first time
    private bool m_isSystemKill;

    public uint Uid { get; } = uid;

    public ulong PlaceKey { get; } = placeKey;

    private FP ReBornDelay => cfg.param[1];

    private FP ReBornPercent => cfg.param[2];

    public void Show()
    {
        m_isSystemKill = false;
        if (!ActorEntityHelper.IsDied(m_monster) || logic.Context.time < m_reBornTime)
            return;

        if (m_reBornTime != FP.Zero && logic.Context.random.Next01() >= ReBornPercent * FP.EN2)
            m_reBornTime = logic.Context.time + ReBornDelay;
        else
            m_monster = CreateMonster();
    }

    /// <summary>Removes the monster when its tile is unloaded. This doesn't count as destroyed.</summary>
    public void Hide()
    {
        if (ActorEntityHelper.IsDied(m_monster))
            return;

        m_isSystemKill = true; // stays set until the next Show, because a monster in its appear state dies later
        LevelMonsterMgr.KillWithoutDrop(m_monster);
    }

    public void OnMonsterDie()
    {
        m_monster = null;
        if (!m_isSystemKill)
            m_reBornTime = logic.Context.time + ReBornDelay;
    }

    private MonsterEntity? CreateMonster()
    {
        var param = new MonsterCreateParam
        {
            m_monsterID = (uint)cfg.param[0].AsInt(),
            m_dropItemGroupID = (uint)cfg.param[3].AsInt(),
            m_dropItemCount = (uint)cfg.param[4].AsInt(),
            m_dropItemRatio = cfg.param[5],
            m_destructibleId = Uid,
        };
        var monster = LevelItemMgr.CreateMonster(logic.Context, param, ActorEntitySide.SideDef, position, cfg.ItemID);
        if (ActorEntityHelper.Exists(monster))
            monster.Target = logic.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideAtk).Find(ActorEntityHelper.CanBeSelectAsTarget);

        return monster;
    }
}
