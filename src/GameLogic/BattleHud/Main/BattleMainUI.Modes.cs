/*
 * Fits the HUD to the kind of battle and watches the ping. BindMemberProperty calls InitUI, which
 * reads the Battle flags, switches each node on or off and creates the mode's own page under
 * m_tfBattlePageNode. OnUpdate calls RefreshPing, which limits itself to one check per c_pingGap.
 */
using Engine;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>Shows the parts of the HUD that each kind of battle uses.</summary>
public sealed partial class BattleMainUI
{
    /// <summary>Ids of the music in the sound table.</summary>
    private const int c_bossBgm = 4, c_godTreeBgm = 5, c_royalBgm = 6, c_xianDaoBgm = 8;

    /// <summary>Seconds between two checks of the ping.</summary>
    private const float c_pingGap = 5;

    private SceneObject m_goTime, m_goTimeLeft, m_goProcess, m_goWorldBossAtk, m_goJiangHuBossPhaseNode, m_goXianDaoWaveRefresh;
    [Child] private PingNodeUI m_itemPingNode;
    [Child("m_tfHellNode")] private BattleHellLevelPage m_battleHellLevelPage;
    private BountyBattlePage? m_bountyPage;
    private float m_pingLastTime;

    private void InitUI()
    {
        var isLineup = Battle.IsWuGuanZhengBa() || Battle.IsElementTower() || Battle.IsRoyalBattle();
        var isEscort = Battle.IsJiangHuEscort() || Battle.IsJianghuZhenYao();
        var isGodTree = Battle.IsGodTree();
        m_rectGold.SetActive(!isLineup && !isEscort && !isGodTree);
        m_rectKillNum.SetActive(!isLineup && !isEscort && !isGodTree && !Battle.IsXianDaoXunDan());
        // In XianDao this is only the start value, as RefreshCountTime then shows the node while
        // seconds are left.
        m_goTime.SetActive(!isLineup && !isGodTree);
        m_goTimeLeft.SetActive(Battle.IsWorldBoss() || Battle.IsJianghuBoss() || Battle.IsXianDaoXunDan());
        m_btnPause.SceneObject.SetActive(!isGodTree);
        if (isGodTree)
            CreateWidgetByType<BattleGodTreePage>(m_tfBattlePageNode);

        m_goProcess.SetActive(Battle.IsNormal() || Battle.IsJianghuTask());
        m_goEndlessProcess.SetActive(Battle.IsEndless());
        if (Battle.IsEndless())
            UICommonCfg.SetSprite(m_imgMonsterIcon, "wjtz_icon_jishashu");

        m_goWorldBossAtk.SetActive(Battle.IsWorldBoss());
        m_btnBack.SceneObject.SetActive(Battle.IsWorldBoss());
        InitJiangHuBoss();
        m_goXianDaoWaveRefresh.SetActive(Battle.IsXianDaoXunDan());
        m_battleHellLevelPage.Show(Battle.IsHellLevel());
        InitGrottoPage();
        // Escort and ZhenYao share m_bountyPage, so the page created first is kept.
        if (Battle.IsJiangHuEscort())
            m_bountyPage ??= CreateWidgetByType<BattleJiangHuEscortPage>(m_tfBattlePageNode);

        if (Battle.IsJianghuZhenYao())
            m_bountyPage ??= CreateWidgetByType<BattleJiangHuZhenYaoPage>(m_tfBattlePageNode);

        m_goWaveRefresh.SetActive(false);
        m_goTeamGain.SetActive(false);
        // Stays hidden until RefreshPing measures a ping above the limit.
        m_itemPingNode.Show(false);
        m_bossHpBar.Show(false);
        // False only for the lord of a city, who gets no joystick, skills, transformation or
        // summon button.
        SetRoyalActive(ControlsHero);
    }

    /// <summary>Shows the ping of multiplayer battles while it is high.</summary>
    private void RefreshPing()
    {
        // A check at 12.0 s blocks the next until the time has passed 17.0 s. Battles that aren't
        // multiplayer leave here, with the node still hidden.
        if (!Battle.IsMulti() || GameTime.time - m_pingLastTime <= c_pingGap)
            return;

        m_pingLastTime = GameTime.time;
        var ping = BattleCoreSys.Instance.BattlePing;
        // A ping equal to the limit doesn't count as slow.
        var isSlow = ping > ParamConfigMgr.Instance.GetIntParam(FuncIdDef.ShowPingMinVal);
        m_itemPingNode.Show(isSlow);
        if (isSlow)
            m_itemPingNode.SetValue(ping, App.Network == NetworkKind.Local);
    }
}
