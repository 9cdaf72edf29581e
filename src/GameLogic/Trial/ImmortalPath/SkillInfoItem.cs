using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A skill on offer in the shop of the immortal path, at the level that buying it would reach.</summary>
public sealed class SkillInfoItem : UIWindowWidget
{
    private const string c_plainRimColor = "2d1f5c", c_fineRimColor = "5e2d30";

    [Child] private SkillStars m_tfStarRoot;
    private Image m_imgNormal, m_imgSkillIcon, m_imgIcon;
    private ZorText m_textName, m_textLvCnt, m_textDes, m_textPrice, m_textSkillTypeName;
    private SceneObject m_goRedStar, m_goHasBuy;
    private Button m_btnBuy;
    private RandomSkillLibraryConfig? m_libraryConfig;
    private uint m_gid; // the offer's id
    private int m_price;
    private bool m_hasPrice;

    /// <summary>The price that the battle will charge.</summary>
    /// <param name="discount">The hero's discount. Below 0 it raises the price.</param>
    public static int GetPrice(uint basePrice, float weight, float discount)
    {
        // A discounted price is rounded up, a raised one to the nearest number, as in the battle.
        var share = 1 - discount;
        var price = share * (weight * basePrice);
        return (int)(MathF.Abs(share) > 1 ? MathF.Round(price) : MathF.Ceiling(price));
    }

    public static string FormatPrice(long price) => $"<color={(XDXDDataMgr.Instance.MineKuangShiNum < price ? "#FF0000" : "#F5ECE0")}>{price}</color>";

    /// <summary>Returns false, with a tip, if the hero has too little ore.</summary>
    public static bool CheckOre(long price)
    {
        if (XDXDDataMgr.Instance.MineKuangShiNum >= price)
            return true;

        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_XIANDAO_NOT_ENOUGH_ORE);
        return false;
    }

    /// <param name="isBuy">Whether the hero has bought it already.</param>
    /// <param name="config">Null makes the skill free.</param>
    public void InitCfg(int skillId, uint gid, bool isBuy, XianDaoShopConfig? config)
    {
        m_gid = gid;
        m_hasPrice = config is not null;
        m_btnBuy.SceneObject.SetActive(!isBuy);
        m_goHasBuy.SetActive(isBuy);
        var held = BattleUIHelper.GetOwnSkill((uint)skillId);
        m_textLvCnt.Text = held?.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncDefType ? G.R(TextDefine.ID_LABEL_SKILL_LEVEL, held.Level) : "";
        m_libraryConfig = isBuy ? held : SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)skillId, (held?.Level ?? 0) + 1);
        if (m_libraryConfig is not { } skill)
            return;

        var goods = XianDaoConfigMgr.Instance.GetXianDaoSkillGoodsConfigs(skill.ID, skill.Level);
        ShowSkill(skill, goods);
        var discount = BattleSys.Instance.GetMainPlayerEntity()?.ActorData.AttrData.SpiritStoneDisCount.AsFloat() ?? 0;
        m_price = GetPrice(goods?.BaseBuyPrice ?? 0, config?.BuyPriceWeight ?? 0, discount);
        RefreshTextColor();
    }

    /// <summary>Whether the hero has a free slot for the skill, or needs none because he knows it already.</summary>
    public bool CheckIsValid()
    {
        if (m_libraryConfig is not { } skill)
            return false;

        var type = (RandomSkillClasifyType)skill.ClasifyType;
        var needsSlot = type is RandomSkillClasifyType.RandomSkillFuncATKType or RandomSkillClasifyType.RandomSkillFuncDefType;
        if (BattleSys.Instance.m_curLevelCfg is null || !needsSlot)
            return true;

        return BattleUIHelper.GetLearnedSkills(type).Distinct().Count(id => id != skill.ID) < BattleUIHelper.GetSlotCount(type);
    }

    protected override void BindMemberProperty()
    {
        m_btnBuy.AddSingleClick(OnClickBuyBtn);
        UICommonCfg.SetSprite(m_imgIcon, XianDaoConfigMgr.Instance.OreIcon);
    }

    protected override void RegisterEvent() => WatchUIEvents(RefreshTextColor, IBattleUI_Event.RefreshCollectKuangShiNum);

    private void RefreshTextColor() => m_textPrice.Text = FormatPrice(m_price);

    private void ShowSkill(RandomSkillLibraryConfig skill, XianDaoSkillGoodsConfig? goods)
    {
        BattleUIHelper.SetSkillItemInfo(skill, m_imgSkillIcon, m_textName, m_textDes);
        UICommonCfg.SetSprite(m_imgNormal, UICommonCfg.GetXianDaoQualityIcon((int)(goods?.Quality ?? 0)));
        m_textName.SceneObject.GetOrAdd<ZorTextOutline>().OutlineColor = UICommonCfg.ParseColor(goods?.Quality is 1 or 2 ? c_plainRimColor : c_fineRimColor);
        m_textSkillTypeName.Text = goods?.SkillVisualType switch
        {
            1 => G.R(TextDefine.ID_LABEL_SKILL_ATTACK),
            2 => G.R(TextDefine.ID_LABEL_SKILL_DEFENCE),
            3 => G.R(TextDefine.ID_LABEL_SKILL_SUPPORT),
            _ => "",
        };
        m_goRedStar.SetActive(skill.IsSuperWeapon == 1 && skill.FuncType != (int)RandomSkillType.RewardIDType);
        if (skill.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncDefType)
            m_tfStarRoot.Show(false);
        else
            m_tfStarRoot.Init(skill);
    }

    private void OnClickBuyBtn()
    {
        if (!CheckIsValid())
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_SKILL_NO_MORE_OF_KIND);
            return;
        }

        if (m_hasPrice && !CheckOre(m_price))
            return;

        if (m_hasPrice)
            XDXDDataMgr.Instance.AddNeedReportLearnSkillId(m_libraryConfig!.ID);

        BattleCoreSys.Instance.SelectRandomSkill(m_gid, (int)m_libraryConfig!.ID);

        // A second tap before the battle has answered would buy the next level, too.
        m_btnBuy.SceneObject.SetActive(false);
    }
}
