/*
 * Shows the name, model and skill of a refit at a given star, all looked up in ShenJiCfgMgr by
 * InitUI. A click on the mask closes it.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Popup for a newly unlocked refit.</summary>
public sealed class ShenJiActiveUI : UIWindow
{
    [Child] private ShenJiFigure m_tfModel;
    private ZorText m_textActiveName, m_textProVal;
    private Button m_btnMask;

    public override bool NeedBlur() => true;

    public void InitUI(uint refitId, uint star)
    {
        // For an unknown refit the name stays empty and the model id is 0.
        var refit = ShenJiCfgMgr.Instance.GetRefitCfg(refitId);
        m_textActiveName.Text = refit?.RefitName ?? "";
        m_tfModel.ShowModel(refit?.ModelID ?? 0, ShenJiFuncID.SHENJI_FUNC_ACTIVE_UI_MODEL_SCALE);
        m_textProVal.Text = ShenJiCfgMgr.GetSkillDesc(ShenJiCfgMgr.Instance.GetRefitUpStarCfg(refitId, star)?.SkillID);
    }

    protected override void BindMemberProperty() => m_btnMask.Clicked.Add(Close);
}
