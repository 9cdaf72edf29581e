using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The usual item slot. Its owner binds the click.</summary>
public sealed class EquipItem : ItemSlotWidget
{
    private Image m_imgQuality, m_imgIcon;
    private ZorText m_textNum;

    /// <summary>Opens the tips of an item.</summary>
    public static void CommonClickFunc(
        GoodsInfo? info, int yOffset = 0, bool activeCloseBtn = true, bool isOtherPlayer = false,
        bool activeLock = false, bool isShowNum = true, bool hasRemain = false) =>
        ItemTips.Open(info, new(yOffset, activeCloseBtn, isOtherPlayer, activeLock, isShowNum, hasRemain));

    /// <summary>Opens the tips of an item, or of a hero card, which is no item.</summary>
    public static void SimpleClickFunc(uint itemId, int yOffset = 0, bool activeCloseBtn = true, uint count = 0, bool isShowNum = true)
    {
        if (ItemConfigDataMgr.Instance.GetItemConfig(itemId) is null && CardConfigMgr.Instance.GetCardCfgById(itemId) is not null)
            GameEvent.Get<IQunYingLuUI>().ShowCardInfoTipUI(itemId, false);
        else
            ItemTips.Open(ItemTips.MakeInfo(itemId, count), new(yOffset, activeCloseBtn, IsShowNum: isShowNum));
    }

    /// <summary>Opens the tips of a reward from the tables or from the server.</summary>
    public static void ClickItemFunc(
        BootyConfig? bootyCfg, CSBootyAwardItem? bootyAward, int yOffset = 0, bool activeCloseBtn = true, bool activeLock = false, bool isShowNum = true) =>
        ItemTips.Open(ItemTips.MakeInfo(bootyCfg, bootyAward), new(yOffset, activeCloseBtn, IsLockShown: activeLock, IsShowNum: isShowNum));

    /// <summary>Opens the tips of a reward on show, which has no buttons for actions.</summary>
    public static void SimpleClickBootyFunc(
        BootyBaseShowData data, int yOffset = 0, bool activeCloseBtn = true, bool activeLock = false, bool isShowNum = true, bool hasRemain = false) =>
        ItemTips.Open(ItemTips.MakeInfo(data), new(yOffset, activeCloseBtn, IsOtherPlayer: true, activeLock, isShowNum, hasRemain));

    public override void SetTextNumString(string text) => m_textNum.Text = text;

    public override void SetTextNumState(bool show) => m_textNum.SetActive(show);

    /// <summary>The mark of a tier on a slot, with the numerals that titles use.</summary>
    protected override string GetRewardPinJieName(int pinJie) => G.R(TextDefine.ID_LABEL_ITEM_TIER, TextConfigMgr.Instance.NumberToChinese(pinJie));

    protected override void ShowPicture(string icon, int quality)
    {
        UICommonCfg.SetSprite(m_imgIcon, icon);
        UICommonCfg.SetSprite(m_imgQuality, UICommonCfg.GetItemQualityImgName(quality));
    }
}
