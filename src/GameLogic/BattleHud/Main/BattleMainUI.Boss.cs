using BattleCore;

namespace Q9Game;

/// <summary>HP bar of a boss, and the damage that the player has dealt to him.</summary>
public sealed partial class BattleMainUI
{
    private ZorText m_textDamageCnt, m_textJianghuDamageCnt, m_textPhase;
    private BattleJiangHuBossPage? m_jiangHuBossPage;

    /// <summary>Shows the HP bar of an actor that was hit, if it is a boss.</summary>
    public void ShowBossHpBar(GameActor actor, DamageInfo damage)
    {
        if (!actor.IsBoss() && !actor.IsWorldBoss())
            return;

        if (m_bossHpBar.OwnerActor != actor)
            m_bossHpBar.RecvActor(actor);

        m_bossHpBar.Show(true);
        m_bossHpBar.CheckMoreMonsterHp(actor, damage, GetHpShare(actor));
        if (actor.IsWorldBoss())
            ShowWorldBossAllAtk();
    }

    /// <summary>Shows the damage that the player has dealt in this battle.</summary>
    public void ShowWorldBossAllAtk()
    {
        if (m_ctrEntity is { } player)
            m_textDamageCnt.Text = $"{BattleUIHelper.GetDamage(player.RealTotalDamageCnt, player.RealTotalDamage)}";
    }

    public void BossHpChange(GameActor actor)
    {
        ShowWorldBossAllAtk();
        if (!Battle.IsJianghuBoss() || m_ctrEntity is not { } player)
            return;

        m_textJianghuDamageCnt.Text = m_textDamageCnt.Text;
        if (JiangHuBossConfigMgr.Instance.GetPhaseOf(BattleUIHelper.GetDamage(player.RealTotalDamageCnt, player.RealTotalDamage)) is { } phase)
            m_textPhase.Text = G.R(TextDefine.ID_LABEL_DEMON_PHASE, phase.Phase);
    }

    private void InitJiangHuBoss()
    {
        m_goJiangHuBossPhaseNode.SetActive(Battle.IsJianghuBoss());
        if (!Battle.IsJianghuBoss() || m_jiangHuBossPage is not null)
            return;

        m_jiangHuBossPage = CreateWidgetByType<BattleJiangHuBossPage>(m_tfBattlePageNode);
        m_jiangHuBossPage.Init(Battle.m_currLevelID);
    }

    private static float GetHpShare(GameActor actor) =>
        actor.BindEntity?.ActorData is { AttrData.MaxHP: > 0 } data ? Math.Clamp((float)data.HP / data.AttrData.MaxHP, 0, 1) : 0;
}
