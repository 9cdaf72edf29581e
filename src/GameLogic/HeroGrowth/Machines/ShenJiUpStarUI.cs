/*
 * Shows one refit, chosen through Init, at its present star: picture, attributes, costs and the
 * rows of the remaining stars. The button only sends a request and changes nothing on screen. The
 * window follows when UpdateShenJiData or a change of belongings runs RefreshUI, which rereads
 * config and data by m_refitID.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Upgrades a refit to its next star, and lists the skills of the stars after it.</summary>
public sealed class ShenJiUpStarUI : UIWindow
{
    private readonly List<ShenJiStarUIItem> m_stars = [];
    [Child] private ShenJiFigure m_tfItem;
    [Child] private FashionStarNode m_tfStarNode;
    [Child] private AttrChangeList m_vlayPro;
    [Child] private CostRow m_goCosts;
    private ZorText m_textTitle, m_textStar;
    private Image m_imgRefit;
    private Transform m_tfStars;
    private SceneObject m_goRedDot, m_itemEffectInfo;
    private Button m_btnUpStar;
    private uint m_refitID;

    public void Init(uint refitId)
    {
        m_refitID = refitId;
        RefreshUI();
    }

    protected override void BindMemberProperty()
    {
        m_goCosts.ShowsNames = true;
        m_btnUpStar.AddSingleClick(() => ShenJiNetMgr.Instance.ShenJiRefitUpStarReq(m_refitID));
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IShenJiUI_Event.UpdateShenJiData, RefreshUI);
        this.OnBelongingsChange(RefreshUI);
    }

    private void RefreshUI()
    {
        var config = ShenJiCfgMgr.Instance;
        var data = ShenJiDataMgr.Instance;
        // Without a config row or an entry for the refit, the window keeps its former contents.
        if (config.GetRefitCfg(m_refitID) is not { } refit || data.GetRefitEntry(m_refitID) is not { StarLevel: var star })
            return;

        // A missing row for star + 1 leaves next null, which marks the highest star.
        var (now, next) = (config.GetRefitUpStarCfg(m_refitID, star), config.GetRefitUpStarCfg(m_refitID, star + 1u));
        m_textTitle.Text = refit.RefitName;
        m_tfItem.ShowRefit(refit, m_imgRefit);
        UICommonCfg.SetFashionStar(star, m_tfStarNode);
        // The present star's row is kept too: at star 3, with rows 1 to 5, the list shows 3, 4 and
        // 5.
        var coming = config.GetRefitStarCfgs(m_refitID).Where(row => row.RefitStar >= star).ToArray();
        AdjustIconNum(m_stars, coming.Length, m_tfStars, m_itemEffectInfo);
        foreach (var (item, row) in m_stars.Zip(coming))
            item.InitItem(row, row == now);

        // At the highest star both arguments are the present attributes, so the list has no gain
        // to show.
        m_vlayPro.ShowAttrs(now?.RefitAttr, (next ?? now)?.RefitAttr);
        // The costs come from the row of the star being left, not of the one to be reached.
        m_goCosts.ShowCosts(ShenJiDataMgr.GetStarCosts(now));
        m_textStar.Text = G.R(next is null ? TextDefine.ID_LABEL_SHENJI_ALL_STARS : TextDefine.ID_BTN_SHENJI_ADD_STAR);
        // Must be set before the next line, which derives the button's grey look from this dot.
        m_goRedDot.SetActive(data.CheckCurRefitCanStarUp(m_refitID));
        UISpriteHelper.Instance.SetGray(m_btnUpStar.SceneObject, !m_goRedDot.ActiveSelf);
    }
}

/// <summary>Row of a refit's star, with its skill.</summary>
public sealed class ShenJiStarUIItem : UIWindowWidget
{
    [Child] private FashionStarNode m_itemStars;
    private ZorText m_textTips, m_textInfo;

    public void InitItem(ShenJiRefitUpStarConfig cfg, bool isNow)
    {
        m_textTips.Text = G.R(isNow ? TextDefine.ID_LABEL_SHENJI_STAR_NOW : TextDefine.ID_LABEL_SHENJI_STAR_NEXT);
        UICommonCfg.SetFashionStar((int)cfg.RefitStar, m_itemStars);
        m_textInfo.Text = ShenJiCfgMgr.GetSkillDesc(cfg.SkillID);
        m_textTips.Color = m_textInfo.Color = UICommonCfg.ParseColor(isNow ? "644E3D" : "868574");
    }
}
