namespace Q9Game;

/// <summary>
/// Tells the HUD when to show a boss's HP bar in place of the hero's level: when another boss gets weakest while several are hit within a second. After the
/// last one's death the level returns. The bar itself belongs to the boss that was hit last.
/// </summary>
public sealed class BossHpBarSelector
{
    /// <summary>Seconds for which a hit counts as recent.</summary>
    private const float c_fresh = 1;

    private readonly List<BattleMonsterHpInfo> m_monsterHpInfosList = [];

    /// <summary>The boss that was hit last, or has become the weakest since.</summary>
    private uint m_curShowBossBarID;

    /// <summary>Seconds since the hits were last checked.</summary>
    private float m_startCheckTime;

    /// <summary>Records a hit on a boss.</summary>
    /// <param name="amount">His remaining HP, from 0 to 1.</param>
    public void AddHit(GameActor actor, float amount)
    {
        var info = m_monsterHpInfosList.Find(info => info.ActorId == actor.ActorID);
        if (info is null)
            m_monsterHpInfosList.Add(info = new(actor.ActorID));

        if (actor.BindEntity is { IsDied: false })
        {
            m_curShowBossBarID = actor.ActorID;
            info.HpAmount = amount;
            info.IsFresh = true;
            return;
        }

        m_curShowBossBarID = 0;
        m_monsterHpInfosList.Remove(info);
        if (m_monsterHpInfosList.Count == 0)
            GameEvent.Get<IBattleLogic>().ShowBossHpBar(isShowBossHp: false, isShowBossAnim: true);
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
            if (weakest.ActorId == m_curShowBossBarID)
                return;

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
