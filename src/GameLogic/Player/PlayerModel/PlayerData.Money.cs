using ResDef;

namespace Q9Game;

/// <summary>Currency balances, and the messages and questions before a purchase.</summary>
public sealed partial class PlayerData
{
    /// <summary>The player's balance of a currency; 0 for unknown ones.</summary>
    public uint GetMoney(CurrencyType type) => type switch
    {
        CurrencyType.CURRENCY_STMA => Stma,
        CurrencyType.CURRENCY_GOLD => Gold,
        CurrencyType.CURRENCY_DIAMOND => Diamond,
        CurrencyType.CURRENCY_FREERELIVE => FreeReliveCnt,
        CurrencyType.CURRENCY_EQUIP_CURRENCY => QiHun,
        CurrencyType.CURRENCY_SUIJIAOYIN => SuiJiaoYin,
        CurrencyType.CURRENCY_XIAKE_VALUE => XiaKeRoadValue,
        CurrencyType.CURRENCY_XIANJUN_BAOJIN => XianJunBaoJing,
        _ => FeatureMoney.Instance.GetAmount(type),
    };

    /// <summary>Whether the player can pay. If not, shows a message or offers to buy what is missing.</summary>
    /// <param name="showTip">False only checks.</param>
    /// <param name="OnBuySuccessRes">Runs after the player has bought the missing gold.</param>
    public bool CheckCurrencyEnough(CurrencyType currencyType, uint need, bool showTip = true, Action? OnBuySuccessRes = null)
    {
        var have = GetMoney(currencyType);
        if (have >= need)
            return true;

        if (!showTip)
            return false;

        // While purchases are hidden, nothing is offered: the player only sees the message at the end.
        switch (WelfareDataMgr.IsShieldCharge ? default : currencyType)
        {
            case CurrencyType.CURRENCY_STMA when DailyBuyStmaCount >= ParamConfigMgr.Instance.GetIntParam(FuncIdDef.DailyBuyStmaMaxCount):
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_STAMINA_NONE_TO_BUY);
                return false;
            case CurrencyType.CURRENCY_STMA:
                GameEvent.Get<IShopUI>().ShowBuySTMAUI();
                return false;
            case CurrencyType.CURRENCY_GOLD:
                OfferGold(need - have, OnBuySuccessRes);
                return false;
            case CurrencyType.CURRENCY_DIAMOND:
                GameEvent.Get<IShopUI>().ShowQuickBuyUI();
                break;
        }

        UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_CURRENCY_NOT_ENOUGH, UICommonCfg.GetCurrencyName(currencyType));
        return false;
    }

    /// <summary>Asks before diamonds are spent, if the table of parameters says so; otherwise runs the action at once.</summary>
    /// <param name="closeAction">Runs first, before the question.</param>
    public void ShowConfirmUICostDiamond(CurrencyType currencyType, uint num, Action? confirmAction, Action? closeAction = null)
    {
        closeAction?.Invoke();
        if (num == 0 || currencyType != CurrencyType.CURRENCY_DIAMOND || ParamConfigMgr.Instance.GetIntParam(FuncIdDef.IsOpenConfirmUICostDiamond) != 1)
        {
            confirmAction?.Invoke();
            return;
        }

        var question = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_LABEL_CONFIRM_TITLE_COST_DIAMOND),
            m_content = G.R(TextDefine.ID_LABEL_CONFIRM_CONTENT_COST_DIAMOND, num),
            m_pivotType = TextPivotType.Center,
            m_showOnceTag = nameof(ShowConfirmUICostDiamond),
            m_showOnceText = G.R(TextDefine.ID_COLOR_COMM_CONFIRM_SHOW_ONCE),
            m_defaultIsOn = false,
        };
        question.m_arrBtnAction[1] = confirmAction;
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }

    private void OfferGold(uint missing, Action? onBought)
    {
        var chapter = GetCurUnlockChapterID((int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL, isNeedDefault: false);
        var price = ShopConfigMgr.Instance.GetShopConfigsByTypeAndLv(ShopItemType.SHOP_ITEM_TYPE_GOLD, chapter).Find(static cfg => cfg.CurrencyNum > 0);
        var goldPerDiamond = Math.Max(1, price is null ? 1 : price.ItemCount / price.CurrencyNum);
        var diamonds = ZorMath.CeilToInt((float)missing / goldPerDiamond);
        GameEvent.Get<IShopUI>().ShowNotEnoughConfirmUI(new()
        {
            m_title = G.R(TextDefine.ID_LABEL_GOLD_NOT_ENOUGH),
            m_content = G.R(TextDefine.ID_LABEL_SURE_BUY_GOLD, diamonds, goldPerDiamond * diamonds),
            m_cost = diamonds,
            m_currencyType = CurrencyType.CURRENCY_DIAMOND,
            m_confirmCallback = () =>
            {
                if (Diamond < diamonds)
                    GameEvent.Get<IShopUI>().ShowQuickBuyUI();
                else
                    ShopNetMsgMgr.Instance.BuyGoldReq(diamonds, onBought);
            },
        });
    }
}
