/*
 * Fills a tips window from one goods item and, if a transformation is activated by it, from that
 * transformation's configs. Init must be called with the item after the window opens: it stores
 * the item for the button handlers, fills the general part and leaves the model, attributes and
 * skills to ShowForm. The buttons then show the video, use the item or jump to the place where it
 * is used.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Tips of an item that activates a transformation: its model, attributes and first skills.</summary>
public sealed class HuaShenItemTipsUI : UIWindow
{
    private const uint c_activeLevel = 1;
    private const float c_modelScale = 150;

    private ZorText m_textTitle, m_textGoodName, m_textFacts, m_textActiveWay, m_textSkills, m_textGetWay;
    private Button m_btnUseJump, m_btnUse, m_btnVideo;
    private Image m_imgMiddleBg;
    [Child] private BianShenFigure m_figure;
    [Child] private AttrChangeList m_attrs;
    [Child] private RewardItemNew m_item;
    private GoodsInfo m_goodsInfo = null!;

    /// <summary>
    /// Valid only after Init has accepted an item; the null-forgiving operators rely on the check
    /// made there.
    /// </summary>
    private GoodsConfig Goods => m_goodsInfo.ConfigData!.GoodsConfig!;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public void Init(GoodsInfo info, int num, bool isFromBag)
    {
        // An item without goods config closes the window before anything is stored, so m_goodsInfo
        // never holds an item that Goods cannot read.
        if (info.ConfigData?.GoodsConfig is not { } goods)
        {
            Close();
            return;
        }

        m_goodsInfo = info;
        m_item.InitItem(goods.ItemID, 0);
        m_item.ActiveNum(false);
        m_textGoodName.ShowName(goods.Name, goods.Quality, m_imgMiddleBg);
        m_textActiveWay.Text = info.ConfigData.Desc;
        m_textFacts.Text = ItemTips.DescribeGoods(info, num);
        // Jump and use depend on separate conditions, so a consumable from the bag with a jump
        // panel shows both buttons. Opened from elsewhere, the window shows neither.
        m_btnUseJump.SceneObject.SetActive(isFromBag && goods.UseJumpPanel != 0);
        m_btnUse.SceneObject.SetActive(isFromBag && goods.ItemType == (int)GoodsTypeDefine.GOODS_TYPE_CONSUMABLE);
        m_btnVideo.SceneObject.SetActive(!string.IsNullOrEmpty(goods.VideoPath));
        if (BianShenConfigMgr.Instance.GetBSBaseCfgByActItemID(goods.ItemID) is { } cfg)
            ShowForm(cfg);
    }

    protected override void OnCreate() => this.HideBackgroundModels();

    protected override void BindMemberProperty()
    {
        m_btnVideo.Clicked.Add(() => GameEvent.Get<IBianShenUI>().ShowSkillVideoUI(Goods.VideoPath));
        m_btnUseJump.Clicked.Add(OnClickUseJumpBtn);
        m_btnUse.Clicked.Add(() =>
        {
            GoodsUse.Use(m_goodsInfo);
            Close();
        });
    }

    private void ShowForm(BianShenBaseConfig cfg)
    {
        var configs = BianShenConfigMgr.Instance;
        m_textTitle.Text = cfg.BianShenName;
        m_figure.ShowModel(cfg.ModelID, c_modelScale, cfg.TipsUIPosY);
        // The attributes are those of level 1, whatever level the player has reached. Without a
        // config for that level, null is passed on.
        m_attrs.ShowAttrs(configs.GetBianShenLevelConfig(c_activeLevel, cfg.BianShenType)?.AttrList, hasPlus: true);
        m_textGetWay.Text = cfg.GetTipDesc;
        // OfType drops the nulls of skills that have no level 1 config, so these leave no blank
        // line in the joined text.
        m_textSkills.Text = string.Join('\n', configs.GetFaBaSkillActiveCfgByType(cfg.BianShenType)
            .Select(skill => configs.GetBianShenSkillLvUpConfig(c_activeLevel, cfg.BianShenType, skill.SkillPos)).OfType<BianShenSkillLvUpConfig>()
            .Select(static skill => $"<color=#8f5c16>{skill.SKillName}</color>  {skill.SKillDesc}"));
    }

    private void OnClickUseJumpBtn()
    {
        // The window closes before the jump, whereas the use button closes it afterwards. The item
        // stays in its field, so it can still be passed on.
        Close();
        GoodsUse.JumpToUse(m_goodsInfo);
    }
}
