/*
 * InitUI fills the window from the server's result and works out the next boss's level, which
 * decides whether the continue or the end button is shown. Each way out runs Leave, which closes
 * the window and leaves the battle; continuing then also requests the next level.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Result of a battle against the world boss. After a victory the player can go straight on to the next boss.</summary>
public sealed class WorldBossResultUI : UIWindow
{
    [Child] private RewardRow m_rewards;
    [Child] private BattleVideoShare m_share;
    private ZorText m_textResult, m_textCurAtk, m_textTotalAtk;
    private Image m_imgResult;
    private Button m_btnEnd, m_btnContinue, m_btnRewards;
    private uint m_nextLevelId;

    public override bool IsFixedUI() => true;

    /// <summary>
    /// Dismissing must leave the battle too, since closing the window alone would keep the player
    /// in it.
    /// </summary>
    public override void Dismiss() => Leave();

    public void InitUI(CSFinLevelRes res)
    {
        // A result without players has nothing to show, so the battle is left at once.
        if (res.PlayerCount < 1)
        {
            Leave();
            return;
        }

        var isWin = res.IsWin == 1;
        var damage = res.WorldBossResult;
        // Determined here, while the battle is still current, because the search starts from its
        // level. After the second of three bosses it gives the third one's level; a defeat, the
        // last boss or a full clear gives 0.
        m_nextLevelId = isWin && !BattleSys.Instance.IsKillAllBoss() ? BattleSys.Instance.GetNextLevelByCur() : 0;
        UICommonCfg.SetSprite(m_imgResult, isWin ? "zd_board_jiesuan_tittle_gxtg" : "zd_board_jiesuan_tittle_tzjs");
        m_textResult.Text = G.R(isWin ? TextDefine.ID_WORLD_BOSS_FELLED : TextDefine.ID_WORLD_BOSS_TRY_OVER);
        m_btnContinue.SceneObject.SetActive(m_nextLevelId != 0);
        m_btnEnd.SceneObject.SetActive(m_nextLevelId == 0);
        var dealt = BattleUIHelper.GetDamage(damage.MaxDamageCount, damage.TotalDamage);
        m_textCurAtk.Text = $"{dealt}";
        // This battle's damage is added to the other total: 300 dealt and 1200 there show as 1500.
        m_textTotalAtk.Text = G.R(
            TextDefine.ID_WORLD_BOSS_TOTAL_DAMAGE, dealt + BattleUIHelper.GetDamage(damage.MaxWorldBossDamageCnt, damage.WorldBossTotalDamage));
        m_rewards.PopsIn = false;
        // Experience is left out of the rewards shown.
        m_rewards.ShowRewards(res.BootyList.Awards().Where(static item => item.AwardItemType != (int)BootyItemType.BOOTY_ITEM_TYPE_EXP));
    }

    protected override void BindMemberProperty()
    {
        m_btnEnd.Clicked.Add(Leave);
        m_btnRewards.AddTap(Leave);
        m_btnContinue.Clicked.Add(OnClickContinueBtn);
        m_share.OfferVideo();
    }

    protected override void OnCreate() => HoldPause();

    protected override void OnUpdate() => DEngineUtil.UnscaleUpdate(gameObject, Clock.UnscaledDeltaTime);

    private void Leave()
    {
        Close();
        BattleSys.Instance.LeaveBattle(jumpMain: true);
    }

    private void OnClickContinueBtn()
    {
        // The old battle is left before the next one is requested. The level id is a field set in
        // InitUI, so it is still there after Leave.
        Leave();
        LevelNetMsgMgr.Instance.StartLevelReq((int)m_nextLevelId, levelDiffclut: 1);
    }
}
