/*
 * Shows the furnace's level, what it grants, and its fuel against the price of the next level. It
 * doesn't depend on the selected summon, so it reads SummonDataMgr directly instead of deriving
 * from SummonUIPageBase.
 */
using Engine;

namespace Q9Game;

/// <summary>Page to upgrade the furnace, which strengthens all summons. Its fuel is what they gather.</summary>
public sealed class SummonUIFairyFurnacePage : ChildPageBase
{
    private ZorText m_textLv, m_textGrants, m_textCollect, m_textFuel;
    private Slider m_sliderFuel;
    private Button m_btnUpgrade;
    [Child] private AttrChangeList m_attrs;

    private static SummonDataMgr Data => SummonDataMgr.Instance;

    public override void RefreshCurrentChildPage()
    {
        m_textLv.Text = G.R(TextDefine.ID_LABEL_SUMMON__FAIRY_FURNACE_LEVEL, Data.SummonStoveData.Level);
        // Without a row for this level, only the level text changes.
        if (Data.Stove is not { } stove)
            return;

        var fuel = Data.SummonStoveData.LingHuo;
        m_attrs.ShowAttrs(stove.StoveAttrList, Data.NextStove?.StoveAttrList);
        var helpers = G.R(TextDefine.ID_LABEL_SUMMON__BATTLE_COUNT, stove.FightCnt);
        m_textGrants.Text = $"{helpers}\n{G.R(TextDefine.ID_LABEL_SUMMON__CONTINUE_TIME, stove.FightTime)}";
        m_textFuel.Text = $"{fuel}/{stove.NeedMoneyCnt}";
        // A fuel of 150 with a price of 200 fills 0.75 of the bar. The minimum of 1 prevents a
        // division by zero where a row has no price.
        m_sliderFuel.Value = (float)fuel / Math.Max(1, stove.NeedMoneyCnt);
        m_btnUpgrade.Enable(fuel >= stove.NeedMoneyCnt);
        m_textCollect.Text = string.Join('\n', GetFuelLines((uint)Data.FightVal));
    }

    protected override void BindMemberProperty()
    {
        m_attrs.Next = NextAttr.GainInBrackets;
        m_btnUpgrade.Clicked.Add(SummonNetMgr.Instance.SummonStoveUpLvReq);
    }

    /// <summary>
    /// Gives up to two lines: what the present tier gathers, and how much fight value the next one
    /// still needs. With a power of 1500 and a next tier from 2000, that is 500. The cast to long
    /// keeps the difference signed, where uint would wrap.
    /// </summary>
    private static IEnumerable<string> GetFuelLines(uint power)
    {
        if (SummonCfgMgr.Instance.GetStoveCollectConfig(power) is { } tier)
            yield return G.R(TextDefine.ID_LABEL_SUMMON__COLLECT, tier.CollectMoneyCnt);

        if (SummonCfgMgr.Instance.GetNextStoveCollectConfig(power) is { } next)
            yield return G.R(TextDefine.ID_LABEL_SUMMON__ATTACK_PROMOTE, (long)next.MinFightVal - power, next.CollectMoneyCnt);
    }
}
