namespace Q9Game;

/// <summary>
/// Selects the boss whose HP bar is shown: of several hit within a second, the one with the least HP. After the last one's death the HP bar
/// is hidden, and the hero's level shown again.
/// </summary>
public sealed class BossHpBarSelector
{
    /// <summary>Seconds for which a hit counts as recent.</summary>
    private const float c_fresh = 1;

    private readonly List<BattleMonsterHpInfo> m_monsterHpInfosList = [];
    private uint m_curShowBossBarID;
    private float m_startCheckTime;

    /// <summary>Records a hit on a boss.</summary>
    /// <param name="amount">His remaining HP, from 0 to 1.</param>
    public void AddHit(GameActor actor, float amount)
    {
        var info = m_monsterHpInfosList.Find(info => info.ActorId == actor.ActorID);
        if (info is null) m_monsterHpInfosList.Add(info = new(actor.ActorID));
        if (actor.BindEntity is { IsDied: false })
        {
            m_curShowBossBarID = actor.ActorID;
            info.HpAmount = amount;
            info.IsFresh = true;
            return;
        }

        m_curShowBossBarID = 0;
        m_monsterHpInfosList.Remove(info);
        if (m_monsterHpInfosList.Count == 0) GameEvent.Get<IBattleLogic>().ShowBossHpBar(isShowBossHp: false, isShowBossAnim: true);
    }

    public void Update(float seconds)
    {
        m_startCheckTime += seconds;
        if (m_startCheckTime > c_fresh)
        {
            m_startCheckTime = 0;
            m_monsterHpInfosList.ForEach(static info => info.IsFresh = false);
        }
        else if (m_monsterHpInfosList.Count(static info => info.IsFresh) > 1)
        {
            var weakest = m_monsterHpInfosList.MinBy(static info => info.HpAmount)!;
            if (weakest.ActorId == m_curShowBossBarID) return;
            m_curShowBossBarID = weakest.ActorId;
            GameEvent.Get<IBattleLogic>().ShowBossHpBar(isShowBossHp: true, isShowBossAnim: true);
        }
    }

    private sealed class BattleMonsterHpInfo(uint actorId)
    {
        public readonly uint ActorId = actorId;
        public float HpAmount = 1;

        /// <summary>Hit within the last second.</summary>
        public bool IsFresh;
    }
}
