/*
 * Draws one refit in relation to the machine selected in the window. RefreshUI works out the
 * visible buttons from whether the refit is owned, can be unlocked or has its highest star, and
 * stores the refit's ID and the machine. The click handlers are bound separately and read these
 * fields at the click, so they follow the cell when it is filled with another refit.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>List cell of a refit, with buttons to unlock, upgrade and mount it.</summary>
public sealed class ShenJiRefitItem : UILoopItemWidget
{
    [Child] private ShenJiShowItem m_tfItem;
    [Child] private FashionStarNode m_tfStar;
    private ZorText m_textName, m_textSkillDesc, m_textRefit;
    private SceneObject m_goInBattle, m_goSelect, m_textGetDesc, m_textMaxStar, m_tfUpStarRed;
    private Button m_btnUpStar, m_btnActive, m_btnRefit;
    private uint m_refitId;
    private ShenJiData? m_machine;

    /// <summary>
    /// Concerns the given machine alone; a refit mounted on another one is recognised by IsWear.
    /// Without a machine it is false.
    /// </summary>
    private bool IsOnMachine => m_machine?.CurRefitId == m_refitId;

    public void RefreshUI(ShenJiRefitConfig cfg, ShenJiData? machine, bool isSelected)
    {
        m_refitId = cfg.RefitID;
        m_machine = machine;
        var data = ShenJiDataMgr.Instance;
        var entry = data.GetRefitEntry(m_refitId);
        var canActivate = data.CheckCurRefitCanActive(cfg);
        var isMax = data.CheckCurRefitIsMaxStar(m_refitId);
        m_tfItem.Init(cfg);
        m_textName.Text = cfg.RefitName;
        // A refit that isn't owned shows the skill of its first star.
        m_textSkillDesc.Text = ShenJiCfgMgr.GetSkillDesc(ShenJiCfgMgr.Instance.GetRefitUpStarCfg(m_refitId, entry?.StarLevel ?? 1)?.SkillID);
        UICommonCfg.SetFashionStar(entry?.StarLevel ?? 0, m_tfStar);
        m_goSelect.SetActive(isSelected);
        m_goInBattle.SetActive(entry?.IsWear == 1);
        m_textGetDesc.SetActive(entry is null && !canActivate);
        m_btnActive.SceneObject.SetActive(canActivate);
        // Shown for an owned refit even if the price can't be paid; the red dot tells whether it
        // can.
        m_btnUpStar.SceneObject.SetActive(entry is not null && !isMax);
        m_tfUpStarRed.SetActive(data.CheckCurRefitCanStarUp(m_refitId));
        m_textMaxStar.SetActive(isMax);
        m_btnRefit.SceneObject.SetActive(entry is not null && machine is not null);
        // A mounted refit offers to move here, a free one to be mounted. If it is on this very
        // machine, the label below becomes the one for taking it off.
        var fit = entry?.IsWear == 1 ? TextDefine.ID_BTN_SHENJI_MOVE : TextDefine.ID_BTN_SHENJI_REFIT;
        m_textRefit.Text = G.R(IsOnMachine ? TextDefine.ID_BTN_SHENJI_TAKE_OFF : fit);
    }

    protected override void BindMemberProperty()
    {
        m_btnUpStar.Clicked.Add(() => GameEvent.Get<IShenJiUI>().ShowShenJiUpStarUI(m_refitId));
        m_btnActive.Clicked.Add(() => ShenJiNetMgr.Instance.ShenJiActiveRefitReq(m_refitId));
        m_btnRefit.AddSingleClick(() =>
        {
            // Uses the same test as the label, so the request matches the text. The machine isn't
            // null here, because RefreshUI hides the button without one.
            if (IsOnMachine)
                ShenJiNetMgr.Instance.ShenJiUnwearRefitReq(m_machine!.ID);
            else
                ShenJiNetMgr.Instance.ShenJiWearRefitReq(m_machine!.ID, m_refitId);
        });
    }
}
