/*
 * Fills the window from Data.SpecialSale whenever the sale or the shop's catalogue changes. A pack
 * with a GoodID takes its rewards from the shop and is paid through Offers.Charge; one without
 * carries its own rewards and costs a game currency. Closing the window saves the time and raises
 * the event on which ShowSpecialSaleGiftProgress ends its step.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Sells one pack at a discount, with a model or picture of its best item. Closes when the pack is bought.</summary>
public sealed class SpecialSaleGiftUI : GiftWindow
{
    private const int c_showsPicture = 1; // value of ModelShowType

    /// <summary>A weapon fashion has a model for each type of weapon. Their ids lie this far apart.</summary>
    private const uint c_weaponModels = 1000;
    private const uint c_sparks = 72;

    [Child] private UIActorWidget m_figure;
    private Transform m_tfTitleEffect, m_tfBuyEffect;

    /// <summary>Values of ModelType: what the window shows as a model.</summary>
    private enum Showcase { Cloth = 1, Horse, Wing, Weapon, Monster, IdleMonster }

    /// <summary>
    /// The shop event matters because the catalogue may arrive after the window has opened.
    /// </summary>
    protected override int[] Events => [IWelfareUI_Event.SpecialSaleDataChange, IShopLogicEvent_Event.OnShopDataChange];

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        ShowEffect(c_sparks, m_tfTitleEffect);
        ShowEffect(c_sparks, m_tfBuyEffect);
    }

    protected override void Refresh()
    {
        if (Data.SpecialSale is not { } sale)
            return;

        if (sale.IsBuy != 0)
        {
            Close();
            return;
        }

        // The goods aren't in the catalogue yet, so there is nothing to show or buy.
        // OnShopDataChange runs Refresh again, and ShowGift then switches the button back on.
        if (sale.GoodID != 0 && ShopDataMgr.Instance.GetGoodInfo(sale.GoodID) is null)
        {
            m_banner.CountTo(0);
            HideGift();
            return;
        }

        // Without a path the banner keeps the picture it has.
        if (sale is { ModelShowType: c_showsPicture, ModelPath.Length: > 0 })
            m_banner.Picture = sale.ModelPath;

        var rewards = sale.GoodID == 0 ? sale.BootyAwardList : ShopDataMgr.Instance.GetGoodInfo(sale.GoodID)?.BootyList;
        m_banner.Line = ShopDataMgr.Instance.GetGoodInfo(sale.GoodID)?.Name ?? rewards.Name();
        m_banner.TimeLeft.CountTo(sale.EndTime, static left =>
            G.R(TextDefine.ID_SPECIALSALEGIFT_GIFTVANISH, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, ":")));
        // The same number is worded in two ways: as a discount for a currency price, and as the
        // pack's worth for real money.
        var tag = sale.GoodID == 0 ? BargainTag.Discount(sale.Discount) : BargainTag.Worth(sale.Discount);
        ShowOffer(rewards, sale.GoodID, Cost.Money(sale.CurrencyID, sale.CurrencyNum), tag);
        ShowFigure(sale);
    }

    protected override void OnClickBuyBtn()
    {
        if (Data.SpecialSale is not { } sale)
            return;

        // Only a currency price is checked against what the player owns before the request is
        // sent; goods for real money go to the payment.
        if (sale.GoodID != 0)
            Offers.Charge(sale.GoodID);
        else if (Cost.Money(sale.CurrencyID, sale.CurrencyNum).Check())
            Net.SendSpecialSaleGiftBuyReq();
    }

    protected override void OnDestroy()
    {
        // Saved on closing, so a visit through the home screen button also counts as today's
        // showing. The time is stored before the event, so that its listeners already find the new
        // value.
        var save = ClientSaveData.Instance.GetSaveData<ActorSaveData>();
        save.LastDailyAutoShowTime = TimeUtil.GetServerSeconds();
        save.Save();
        GameEvent.Get<IWelfareUI>().OnSpecialSaleUIClose();
    }

    /// <summary>The fashion's model for the type of weapon that the player wears.</summary>
    private static uint ForOwnWeapon(uint model)
    {
        // Items without a config or an equip config give null here, and the search below skips
        // them.
        var kinds = DataCenterSys.Instance.m_curPlayerData?.EquipData.GetEquippedData()
            .Select(static worn => ItemConfigDataMgr.Instance.GetItemConfig(worn.ItemID)?.EquipCfg?.WeaponType);
        // The first worn item with a weapon type decides; without one, type 1 is used. For model
        // 5000, type 1 keeps 5000 and type 3 gives 5000 + 1000 * 2 = 7000.
        var ownKind = (uint)(kinds?.FirstOrDefault(static kind => kind > 0) ?? 1);
        return model + (c_weaponModels * (ownKind - 1));
    }

    private void ShowFigure(CSNotifyResSpecialSaleData sale)
    {
        // A fashion takes precedence over the plain model id.
        var model = sale.FashionID != 0 ? sale.FashionID : sale.ModelID;
        // The hero is shown without his magic treasures, which "forbidden" leaves out.
        switch ((Showcase)sale.ModelType)
        {
            case Showcase.Cloth: m_figure.UpdateMainPlayerModel(forbidden: true, clothID: model); break;
            case Showcase.Horse: m_figure.UpdateMainPlayerModel(forbidden: true, horseID: model); break;
            case Showcase.Wing: m_figure.UpdateMainPlayerModel(forbidden: true, wingID: model); break;
            case Showcase.Weapon: m_figure.UpdateMainPlayerModel(forbidden: true, weaponID: ForOwnWeapon(model)); break;
            case Showcase.Monster or Showcase.IdleMonster: m_figure.UpdateMonsterModel(model, (Showcase)sale.ModelType == Showcase.IdleMonster); break;
        }

        // Applied for each ModelType, also for one that matches no case and leaves the figure's
        // model unchanged.
        m_figure.transform.LocalScale = new(sale.ModelScale, sale.ModelScale, 1);
        m_figure.transform.AnchoredPosition = new(sale.ModelPositionX, sale.ModelPositionY);
    }
}
