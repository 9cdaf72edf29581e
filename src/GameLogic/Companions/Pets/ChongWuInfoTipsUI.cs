using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Details of a pet or its fragments, with the animated model and the skills.</summary>
public sealed class ChongWuInfoTipsUI : UIWindow
{
    private ZorText m_textTitle, m_textFacts, m_textDes;
    private Image m_imgMiddleBg;
    private Button m_btnUse, m_btnVideo;
    [Child] private RewardItemNew m_icon;
    [Child] private CompanionFigure m_figure;
    [Child] private ChongWuSkillRow m_skills;
    private GoodsConfig? m_goods;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    /// <param name="showsLook">Whether to show the look that the pet wears, not its original one.</param>
    public void Init(GoodsInfo info, ChongWuInfo? pet, bool showUseBtn, bool showsLook = false)
    {
        if (info.ConfigData?.GoodsConfig is not { } goods)
            return;

        m_goods = goods;
        m_textTitle.Text = goods.Name;
        m_textDes.Text = goods.FuncDesc;
        m_icon.InitItem(goods.ItemID, 0);
        m_icon.ActiveNum(false);
        m_btnVideo.SceneObject.SetActive(goods.VideoPath.Length > 0);
        m_btnUse.SceneObject.SetActive(showUseBtn);
        if (pet is null)
            return;

        // Pets that are shown as a reward often have a count of 0, but there is always one.
        var count = goods.Func.FuncValue == (byte)GoodsFuncType.GOODS_FUNCTYPE_PET ? Math.Max(1, info.ItemNum) : info.ItemNum;
        m_textFacts.Text = G.R(
            TextDefine.ID_LABEL_PET_FACTS,
            pet.ColoredName,
            UICommonCfg.GetEquipQualityName(pet.Quality),
            Math.Max(1, goods.UseLevel),
            count);
        UICommonCfg.SetSprite(m_imgMiddleBg, UICommonCfg.GetEquipPropertyTipsTopBgImageRes(pet.Quality));
        m_figure.ShowPet(showsLook ? pet.ModelId : pet.BaseConfig?.ModelID ?? 0);
        m_skills.ShowSkills(pet, showLocks: false);
    }

    protected override void BindMemberProperty()
    {
        m_btnUse.Clicked.Add(JumpToUse);
        m_btnVideo.Clicked.Add(() => GameEvent.Get<IChongWuUI>().ShowSkillVideoUI(m_goods?.VideoPath ?? ""));
    }

    private void JumpToUse()
    {
        if (m_goods is { UseJumpPanel: not 0 and var wayId })
        {
            if (ItemConfigMgr.Instance.GetGetGoodsWayConfig(wayId) is not { } way || !FuncOpenMgr.Instance.CheckFuncOpen((FuncType)way.FuncID, true))
                return;

            UIJumpMsg.Instance.JumpUI(way.ParameterList);
        }

        Close();
    }
}
