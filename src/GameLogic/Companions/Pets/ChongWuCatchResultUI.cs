/*
 * Presents pets one at a time from a queue. Init fills the queue from a list of awards and shows
 * the first; each click or dismissal then moves on, and the window closes once the queue is empty.
 * InitByPetID can also be called alone for a single pet, after which the next click closes the
 * window.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Presents new pets; each click shows the next one.</summary>
public sealed class ChongWuCatchResultUI : UIWindow
{
    private readonly Queue<GoodsConfig> m_goodsInfos = [];
    private ZorText m_textName;
    private Button m_btnMaskTips;
    [Child] private CompanionFigure m_figure;
    [Child] private ChongWuSkillRow m_skills;

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    public void Init(CSBootyAwardList bootyAwardList)
    {
        foreach (var award in bootyAwardList.AwardItem)
        {
            if (ItemConfigMgr.Instance.GetGoodsConfig(award.AwardItemID) is { } goods)
                m_goodsInfos.Enqueue(goods);
        }

        // Without this check, a list with no known items would make ShowNext close the window at
        // once.
        if (m_goodsInfos.Count > 0)
            ShowNext();
    }

    public void InitByPetID(uint petID)
    {
        var pet = new ChongWuInfo(petID);
        m_textName.Text = pet.ColoredName;
        m_figure.ShowPet(pet.ModelId, ChongWuConfigMgr.Instance.RewardOffset);
        m_skills.ShowSkills(pet, showLocks: false);
    }

    public override void Dismiss() => ShowNext();

    protected override void BindMemberProperty() => m_btnMaskTips.Clicked.Add(ShowNext);

    private void ShowNext()
    {
        if (!m_goodsInfos.TryDequeue(out var goods))
        {
            Close();
            return;
        }

        // The first function parameter of a pet item is the pet's id.
        InitByPetID((uint)goods.Func.ArrFuncParam[0]);
        UISys.Mgr.ShowTipMsg(goods.FuncDesc);
    }
}
