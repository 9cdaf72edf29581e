/*
 * Shows an outfit's star, what the next star brings and what it costs, and requests the upgrade.
 * Init sets the id and draws first, so it must run before the window shows anything useful. After
 * that, changes of outfits or belongings rerun Refresh, which is also how a finished upgrade
 * becomes visible, since the button only sends the request.
 */
using Engine;

namespace Q9Game;

/// <summary>Upgrades an outfit to its next star.</summary>
public sealed class UpStarUI : UIWindow
{
    [Child] private EquipItem m_tfItem;
    [Child] private FashionStarNode m_tfStarNode;
    [Child] private AttrChangeList m_vlayPro;
    [Child] private CostRow m_goCosts;
    private ZorText m_textName, m_textDes, m_textMaxStar, m_textMaterialTitle;
    private SceneObject m_goDes, m_goMaterial;
    private Button m_btnUpStar;
    private uint m_fashionId;

    /// <summary>
    /// Looked up anew at each read, so it follows the current player data. An unknown id gives a
    /// new FashionInfo.
    /// </summary>
    private FashionInfo Info => DataCenterSys.Instance.m_curPlayerData?.FashionData.GetFashionInfoByFashionId(m_fashionId) ?? new(m_fashionId);

    public void Init(uint fashionId)
    {
        m_fashionId = fashionId;
        Refresh();
    }

    protected override void OnCreate() => this.HideBackgroundModels();

    protected override void BindMemberProperty() => m_btnUpStar.AddSingleClick(() =>
    {
        // Checked at the click, so nothing is sent while the cost can't be paid.
        if (Info.CheckUpStarCost(showTips: true))
            FashionNetMgr.Instance.UpQualityFashionReq(m_fashionId);
    });

    protected override void RegisterEvent()
    {
        AddUIEvent(IFashionUI_Event.UpdateFashionData, Refresh);
        this.OnBelongingsChange(Refresh);
    }

    private void Refresh()
    {
        var info = Info;
        var isMax = info.IsMaxStar();
        // The id given to Init must belong to an outfit with a config row, as the lines below read
        // it without a check.
        var fashion = info.m_fashionCfgData!;
        // An outfit with 2 stars reads the row for star 3. At the highest star there is no next
        // row, so ShowAttrs gets null for the comparison.
        var next = isMax ? null : ItemConfigMgr.Instance.GetFashionUpQualityConfig(m_fashionId, info.m_fashionStar + 1);
        m_tfItem.RefreshDataByFashionInfo(info);
        m_textName.Text = fashion.FashionName;
        UICommonCfg.SetFashionStar((int)info.m_fashionStar, m_tfStarNode);
        m_vlayPro.ShowAttrs(fashion.ImpactData, next?.ImpactData);
        m_goCosts.ShowCosts(fashion.UpQualityCosts);
        m_textMaterialTitle.Text = G.R(fashion.UpQualityCosts.Length > 1 ? TextDefine.ID_LABEL_FASHION_EITHER : TextDefine.ID_LABEL_COMM_CONSUME_DESC);
        m_goMaterial.SetActive(!isMax);
        m_textMaxStar.SetActive(isMax);
        // Takes the first passive skill of the next star, or of the outfit's own row if there is
        // no next one. If no skill is found, the description is hidden.
        var skill = SkillConfigMgr.Instance.GetSkillBaseConfig((uint)((next ?? fashion.FashionUpQualityConfig)?.PassiveSkillID[0] ?? 0));
        m_goDes.SetActive(skill is not null);
        m_textDes.Text = G.R(TextDefine.ID_DESC_HORSE_PASSIVE_COLOR, skill?.SkillDesc ?? "");
    }
}
