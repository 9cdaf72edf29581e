/*
 * Fills a list cell from a FashionInfo and decides which of its buttons are visible. RefreshData
 * stores the info, draws the texts and stars, and ends with SetFashionState for everything that
 * depends on owning, wearing and price. The button handlers are bound once and read the stored
 * info at the click, so a reused cell acts on its current outfit. Wear and unlock clicks only send
 * requests, and the cell changes at the next RefreshData.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>List cell of an outfit, with buttons to unlock, wear and upgrade it.</summary>
public sealed class FashionItem : UILoopItemWidget
{
    /// <summary>Vertical position of the attributes: below the name, or below the stars of outfits that have some.</summary>
    private const float c_belowName = -54, c_belowStars = -82;

    private static readonly Color s_owned = UICommonCfg.ParseColor("3d6b4b"), s_lacking = UICommonCfg.ParseColor("7a6f60");

    [Child] private EquipItem m_itemIcon;
    [Child] private BobbingMark m_goCanLvUp;
    [Child] private FashionStarNode m_goStarNode;
    [Child] private CostRow m_goCost;
    private ZorText m_textProName, m_textProVal, m_textDes, m_textExchange;
    private Button m_btnUnWear, m_btnWear, m_btnStarUp, m_btnActive, m_btnExchange;
    private SceneObject m_imgChoose, m_goActiveRedPoint, m_goStarUpRedPoint, m_goWorn;
    /// <summary>
    /// Starts as an empty outfit with ID 0, so Config and Id can be read before the first
    /// RefreshData.
    /// </summary>
    private FashionInfo m_fashionInfo = new(0);

    private uint Id => m_fashionInfo.m_fashionId;

    /// <summary>
    /// Not null in practice, since FashionInfo builds it in its constructor and again in
    /// UpdateInfo.
    /// </summary>
    private FashionConfigData Config => m_fashionInfo.m_fashionCfgData!;

    /// <summary>
    /// Needs the full number of items, unlike FashionInfo.CanActive, for which one is enough.
    /// Outfits sold for money and arena rewards have no unlock item, so this is false for them.
    /// </summary>
    private bool HasUnlockItems => Config.ActiveItem is { ItemId: not 0 } item && PlayerFashionData.CheckCanActiveFashion(item.ItemId, item.Need);

    private bool IsForWingsOrMount => m_fashionInfo.FashionType is FashionType.WingFashionType or FashionType.HorseFashionType;

    public void RefreshData(FashionInfo info, bool isChosen, Action<uint> choose)
    {
        m_fashionInfo = info;
        gameObject.Name = $"Fashion{Id}"; // tours find it by this name
        BindClickEvent(_ => choose(Id));
        m_imgChoose.SetActive(isChosen);
        m_itemIcon.RefreshDataByFashionInfo(info);
        // The icon is a shortcut to the star window for owned outfits that can have stars. Wings,
        // mounts and the rest are chosen instead, as with a click on the cell.
        m_itemIcon.BindClickEvent(_ =>
        {
            if (info.m_isActive && info.IsCanUpStarType() && !IsForWingsOrMount)
                ShowUpStar(Id);
            else
                choose(Id);
        });
        m_textProName.Text = Config.FashionName;
        m_textProName.Color = UICommonCfg.GetQualityColor(Config.FashionQuality);
        // Outfits that are mere looks show no attributes. For a locked outfit these are the values
        // of the first star, because FashionConfigData raises star 0 to 1.
        m_textProVal.Text = info.ActiveType == FashionActiveType.UnrealActiveType ? "" : AttrWords.Join(Config.ImpactData, "\n") + GetSpeedText();
        m_textProVal.Color = info.m_isActive ? s_owned : s_lacking;
        m_goStarNode.Show(info.IsCanUpStarType());
        m_textProVal.Rect.AnchoredPosition = new(m_textProVal.Rect.AnchoredPosition.X, info.IsCanUpStarType() ? c_belowStars : c_belowName);
        UICommonCfg.SetFashionStar((int)info.m_fashionStar, m_goStarNode);
        m_goCanLvUp.ShowBobbing(info.IsCanUpStar());
        m_goActiveRedPoint.SetActive(PlayerFashionData.CheckCanActiveByGood(info));
        m_goStarUpRedPoint.SetActive(info.IsCanUpStar());
        SetFashionState();
    }

    protected override void BindMemberProperty()
    {
        m_btnUnWear.Clicked.Add(() => FashionNetMgr.Instance.UnWearFashionReq(Id));
        m_btnWear.Clicked.Add(() => FashionNetMgr.Instance.WearFashionReq(Id));
        m_btnStarUp.Clicked.Add(() => ShowUpStar(Id));
        m_btnActive.Clicked.Add(RequestUnlock);
        m_btnExchange.Clicked.Add(RequestUnlock);
    }

    private static void ShowUpStar(uint id) => GameEvent.Get<IFashionUI>().ShowFashionUpStarUI(id);

    /// <summary>
    /// Serves both unlock buttons. Only the price is checked here, as the buttons appear only when
    /// the items are there or none are needed.
    /// </summary>
    private void RequestUnlock()
    {
        if (Config.Price.Check())
            FashionNetMgr.Instance.ActiveFashionReq(Id);
    }

    private void SetFashionState()
    {
        var info = m_fashionInfo;
        var price = Config.Price;
        // An outfit sold for money counts as in reach even if the player can't pay, so its price
        // stays visible. All others need their items first.
        var isInReach = !info.m_isActive && (info.ActiveType == FashionActiveType.MoneyActiveType || HasUnlockItems);
        m_goWorn.SetActive(info.m_isWearing);
        m_btnUnWear.SceneObject.SetActive(info.m_isWearing);
        m_btnWear.SceneObject.SetActive(info is { m_isActive: true, m_isWearing: false });
        // Wings and mounts lose the button at the maximum star, while other outfits keep it.
        m_btnStarUp.SceneObject.SetActive(info.m_isActive && info.IsCanUpStarType() && !(IsForWingsOrMount && info.IsMaxStar()));
        // The price decides between the two unlock buttons. A look that needs one item and 200 of
        // a currency shows the exchange button with its cost once the item is there, and neither
        // button before that.
        m_btnActive.SceneObject.SetActive(isInReach && price.Need == 0);
        m_btnExchange.SceneObject.SetActive(isInReach && price.Need > 0);
        m_goCost.ShowCosts(isInReach ? [price] : []);
        m_goCost.Show(isInReach && price.Need > 0);
        var isForMoney = info.ActiveType == FashionActiveType.MoneyActiveType;
        m_textExchange.Text = G.R(isForMoney ? TextDefine.ID_LABEL_FASHION_EXCHANGE : TextDefine.ID_LABEL_FASHION_ACTIVE);
        // The description is shown while a locked outfit is out of reach. Mere looks go without
        // it, except for wings and mounts.
        var hasHint = !info.m_isActive && !isInReach && (IsForWingsOrMount || info.ActiveType != FashionActiveType.UnrealActiveType);
        string[] lines = [hasHint ? Config.Description : "", GetTermText()];
        // Empty parts are dropped before joining, so that no blank line is left when only one has
        // text.
        m_textDes.Text = string.Join('\n', lines.Where(static line => line.Length > 0));
        m_textDes.SetActive(m_textDes.Text.Length > 0);
    }

    /// <summary>
    /// The speed bonus is stored as a fraction: 0.125 is shown as 12.5.
    /// </summary>
    private string GetSpeedText() =>
        Config.FashionUpQualityConfig is { AddSpeed: > 0 and var share } ? $"\n{G.R(TextDefine.ID_LABEL_LOOK_SPEED, MathF.Round(share * 100, 2))}" : "";

    /// <summary>The remaining or full duration of an outfit that is an arena reward; empty for others.</summary>
    private string GetTermText()
    {
        if (m_fashionInfo.ActiveType != FashionActiveType.PvpAwardType)
            return "";

        // An owned outfit counts down to its end time, and a locked one shows the full duration
        // from the table. The subtraction is done in long, so an end time of 0, meaning never,
        // gives a negative number and thus no text.
        var seconds = m_fashionInfo.m_isActive ? (long)m_fashionInfo.m_fashionEndTime - TimeUtil.GetServerSeconds() : Config.FashionDuration;
        return seconds > 0 ? G.R(TextDefine.ID_TIPS_FASHION_PVP_AWARD_DESC, seconds / TimeUtil.DaySeconds) : "";
    }
}
