/*
 * Shows the treasury's level, progress, attributes and upgrade costs, and sends upgrade requests.
 * Refresh rebuilds the display from the box data, the config rows of this level and the next, and
 * the upgrades that JiangHuFireworkDataMgr simulates. The buttons change nothing locally:
 * RequestUpgrade checks the hero's level and sends, and the display follows when the server pushes
 * new data.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Upgrades the treasury of fireworks, one step or ten at a time.</summary>
public sealed class JiangHuYanHuoBaoKuUI() : ActivityWindow(null, TextDefine.ID_LABEL_FIRE_WORKS_RULE)
{
    /// <summary>
    /// Used for the preview of costs and award. The request for ten upgrades carries no number, so
    /// changing this doesn't change what is requested.
    /// </summary>
    private const int c_manySteps = 10;

    [Child] private AttrChangeList m_attrs;
    [Child] private CostRow m_costOne, m_costTen;
    [Child("m_btnUpOne/m_goRedDot")] private SceneObject m_goOneRedNote;
    [Child("m_btnUpTen/m_goRedDot")] private SceneObject m_goTenRedNote;
    private Slider m_sliderProgress;
    private ZorText m_textProgress;
    private SceneObject m_goCost, m_goExtraNode, m_textMaxLevel;
    private Image m_imgExtrIcon;
    private Button m_btnUpOne, m_btnUpTen;

    protected override int[] Events => [IJiangHuFireworksUI_Event.UpdateFireworksBox, IActorLogicEvent_Event.OnMainPlayerLevelChange];

    private static JiangHuFireworkDataMgr Works => JiangHuFireworkDataMgr.Instance;

    private static JiangHuFireworkConfigMgr Config => JiangHuFireworkConfigMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_btnUpOne.Clicked.Add(static () => RequestUpgrade(JiangHuFireworkNetMgr.Instance.FireworksBoxUpgradeReq));
        m_btnUpTen.AddSingleClick(static () => RequestUpgrade(JiangHuFireworkNetMgr.Instance.FireworksBoxTenUpgradeReq));
        m_costOne.ShowsNames = m_costTen.ShowsNames = true;
        // Costs and red dots depend on what the player owns, which can change without a treasury
        // event.
        this.OnBelongingsChange(Refresh);
    }

    protected override void Refresh()
    {
        var box = Works.Box;
        // Without a row for the level, the window keeps what it showed before.
        if (Config.GetFireworkBoxCfgByLv(box.FireworksBoxLevel) is not { } now)
            return;

        var next = Config.GetFireworkBoxCfgByLv(box.FireworksBoxLevel + 1);
        // No next row means the highest level, where the bar is shown full whatever the stored
        // progress.
        var exp = next is null ? now.NextLevelNeedExp : box.FireworksBoxProgress;
        m_banner.Head = G.R(TextDefine.ID_LABEL_FIREWORKS_LEVEL, box.FireworksBoxLevel);
        m_banner.Line = G.R(TextDefine.ID_LABEL_POWER, box.FightValue);
        // The cast avoids integer division, so 30 of 120 gives 0.25, and Max avoids dividing by 0.
        m_sliderProgress.Value = (float)exp / Math.Max(1, now.NextLevelNeedExp);
        m_textProgress.Text = $"{exp}/{now.NextLevelNeedExp}";
        // Indexing before filtering keeps the original slots. If slot 0 is empty, the attribute in
        // slot 1 is still compared with slot 1 of the next level.
        var attrs = now.Attr.Index().Where(static attr => attr.Item.DataType != 0);
        m_attrs.ShowLines([.. attrs.Select(attr => FormatAttr(attr.Item, next?.Attr[attr.Index]))]);
        ShowExtra(ItemConfigDataMgr.Instance.GetItemConfig(Works.GetAwardItemId(c_manySteps)));
        m_goCost.SetActive(next is not null);
        m_textMaxLevel.SetActive(next is null);
        m_costOne.ShowCosts(Works.GetCosts(1));
        // Covers only the steps that can be simulated: if the upgrades end after 4 of the ten, the
        // costs of 4 are shown.
        m_costTen.ShowCosts(Works.GetCosts(c_manySteps));
        m_goOneRedNote.SetActive(Works.CheckIsCanUp());
        // The red dots tell whether the costs can be paid; the hero's level is checked only on the
        // click.
        m_goTenRedNote.SetActive(Works.CheckIsCanUp(c_manySteps));
    }

    /// <summary>Text of an attribute, with the gain at the next level. At level 0 there is only the gain.</summary>
    private static (string Name, string Now, string? Next) FormatAttr(ResAttrImpactData now, ResAttrImpactData? next)
    {
        // A rise from 100 to 130 gives a gain of 30. At the highest level next is null, and so is
        // the value passed on.
        var gain = AttrHelper.GetAttrDisplayInfo(next?.WithValue(next.Value - now.Value));
        var gainText = gain is null ? "" : $"({G.R(TextDefine.ID_LABEL_CHANGE_BETTER, gain.strVal)})";
        var nowText = Works.Box.FireworksBoxLevel == 0 ? "" : $"+{AttrHelper.GetAttrDisplayInfo(now)?.strVal} ";
        return (AttrHelper.GetAttributeNameByAttrId(now.DataType), nowText + gainText, null);
    }

    private void ShowExtra(ItemConfigData? award)
    {
        m_goExtraNode.SetActive(award is not null);
        if (award is not null)
            UICommonCfg.SetSprite(m_imgExtrIcon, award.IconName);
    }

    private static void RequestUpgrade(Action sendRequest)
    {
        // The comparison is false if the hero's data or the row is missing, so the tip appears
        // then too.
        if (Works.CheckRoleLevel())
            sendRequest();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FIREWORKS_LEVEL_TOO_LOW);
    }
}
