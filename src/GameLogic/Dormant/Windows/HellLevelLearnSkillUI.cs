using Engine;
using ResDef;

namespace Q9Game;

/// <summary>
/// Offers skills at the start of a hell level. The player can pay for other ones until the time is over; the offered ones are then
/// confirmed automatically.
/// </summary>
public sealed class HellLevelLearnSkillUI : UIWindow
{
    [Child] private CurrencyDisplayBlock m_purse;
    [Child] private TimeLeftLabel m_textLeft;
    [Child] private SkillTiles m_rectItemRoot;
    [Child] private PriceTag m_price;
    private Button m_btnRerandom, m_btnStart;
    private Cost m_cost;
    private uint m_gid;
    private bool m_isCounting;

    public override bool IsFixedUI() => true;

    /// <param name="cnt">How often the player has drawn other skills.</param>
    public void Init(uint gid, int skillCnt, int[] skillList, int cnt)
    {
        m_gid = gid;
        StartCountDown();
        m_rectItemRoot.ShowSkills(skillList.Take(skillCnt).Select(GetShownSkill));
        var prices = HellLevelCfgMgr.Instance.GetHellLevelIntParam(HellFuncIdDef.HellLevelReRandSkillPriceID);
        var step = LadderPriceCfgMgr.Instance.GetLadderPriceCfg(prices, cnt + 1);
        m_cost = Cost.Money(step?.CurrencyType ?? (int)CurrencyType.CURRENCY_DIAMOND, step?.CurrencyNum ?? 0);
        m_price.ShowPrice(m_cost);
    }

    protected override void BindMemberProperty()
    {
        m_purse.SetShowType(TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND);
        m_purse.NoClickCB();
        m_btnStart.Clicked.Add(ConfirmSkills);
        m_btnRerandom.Clicked.Add(() =>
        {
            var gid = m_gid;
            if (m_cost.Check())
                ActorHelper.ShowConfirmUICostDiamond(m_cost.Currency, m_cost.Need, () => LevelNetMsgMgr.Instance.HellLevelReRandSkillReq(gid));
        });
    }

    /// <summary>Returns the player's level of a skill, or level 1 if he doesn't have it.</summary>
    private static RandomSkillLibraryConfig? GetShownSkill(int skill) =>
        BattleUIHelper.GetOwnSkill((uint)skill) ?? SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)skill, 1);

    /// <summary>Starts the countdown. Drawing other skills doesn't restart it.</summary>
    private void StartCountDown()
    {
        if (m_isCounting)
            return;

        m_isCounting = true;
        var end = BattleSys.Instance.CurWorBossLevelTime + HellLevelCfgMgr.Instance.GetHellLevelIntParam(HellFuncIdDef.HellLevelRandomSkillTime);
        m_textLeft.CountTo(Math.Max(end, TimeUtil.GetServerSeconds() + 1), static left => G.R(TextDefine.ID_LABEL_WORLD_BOSS_SKILL_TIME, left), ConfirmSkills);
    }

    private void ConfirmSkills() => LevelNetMsgMgr.Instance.HellLevelConfirmSkillReq(m_gid);
}
