/*
 * Shows a refit's present star beside the next one and asks the server for the step between them.
 * Init stores the id and draws the window; later, data updates and changes of belongings run the
 * same RefreshUI, which reads config and data afresh. The button changes nothing itself, so a new
 * star appears only once such an event arrives.
 */
using Engine;

namespace Q9Game;

/// <summary>A refit's step to its next star, and what the stars after it would bring.</summary>
public sealed class ShenJiUpStarUI : UIWindow
{
    [Child] private ShenJiFigure m_tfItem;
    [Child] private FashionStarNode m_tfStarNode;
    [Child] private AttrChangeList m_vlayPro;
    [Child] private CostRow m_goCosts;
    private ZorText m_textTitle, m_textInfo;
    private SceneObject m_goMaterial, m_textMaxStar, m_goRedDot;
    private Button m_btnClose, m_btnUpStar;
    private uint m_refitID;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public void Init(uint refitId)
    {
        m_refitID = refitId;
        RefreshUI();
    }

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        m_btnUpStar.Clicked.Add(() => ShenJiNetMgr.Instance.ShenJiRefitUpStarReq(m_refitID));
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IShenJiUI_Event.UpdateShenJiData, RefreshUI);
        this.OnBelongingsChange(RefreshUI);
    }

    private void RefreshUI()
    {
        var (config, data) = (ShenJiCfgMgr.Instance, ShenJiDataMgr.Instance);
        if (config.GetRefitCfg(m_refitID) is not { } refit || data.GetRefitEntry(m_refitID) is not { StarLevel: var star }) return;
        // At the top star there is no row for star + 1, so next is null: the material part gives
        // way to the label for the highest star.
        var (now, next) = (config.GetRefitUpStarCfg(m_refitID, star), config.GetRefitUpStarCfg(m_refitID, star + 1u));
        m_textTitle.Text = refit.RefitName;
        m_tfItem.ShowModel(refit.ModelID);
        UICommonCfg.SetFashionStar(star, m_tfStarNode);
        // Stars already passed are left out. At star 2 of 4 the lines are 2, 3 and 4, and only the
        // first has the text for the current star.
        m_textInfo.Text = string.Join('\n', config.GetRefitStarCfgs(m_refitID).Where(row => row.RefitStar >= star)
            .Select(row => G.R(row == now ? TextDefine.LabelId21180334 : TextDefine.LabelId21180335, row.RefitStar, ShenJiFigure.Describe(row.SkillID))));
        m_vlayPro.ShowAttrs(now?.RefitAttr, next?.RefitAttr);
        m_goCosts.ShowCosts(ShenJiDataMgr.StarCosts(now));
        m_goMaterial.SetActive(next is not null);
        m_textMaxStar.SetActive(next is null);
        m_goRedDot.SetActive(data.CheckCurRefitCanStarUp(m_refitID));
    }
}
