using net;
using ResDef;

namespace Q9Game;

/// <summary>The first and the second gift for topping up.</summary>
public sealed partial class WelfareDataMgr
{
    private CSNotifyFirstChargeActData? m_firstChargeActData;
    private CSNotifySecondChargeActData? m_secondChargeActData;

    public CSNotifyFirstChargeActCfg? FirstChargeActCfg { get; private set; }

    public CSNotifySecondChargeActCfg? SecondChargeActCfg { get; private set; }

    public uint SecondChargeCurRmb => m_secondChargeActData?.ChargeRmb ?? 0;

    /// <summary>Whether the gift mustn't pop up, as from the login of a new player until he first sees the home screen.</summary>
    public bool ForceHideFirstTime { get; set; }

    public bool IsFirstChargeOnOffer =>
        FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_FIRST_CHARGE) && IsOpen(ActivityType.ACTIVITY_TYPE_FIRST_CHARGE) && !HaveDrawFirCharge();

    /// <summary>The second gift is offered once the first is claimed.</summary>
    public bool IsSecondChargeOnOffer => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_SECOND_CHARGE)
        && IsOpen(ActivityType.ACTIVITY_TYPE_SECOND_CHARGE)
        && HaveDrawFirCharge()
        && !HaveDrawSecondCharge();

    public void UpdataFirstChargeCfg(CSNotifyFirstChargeActCfg cfg)
    {
        FirstChargeActCfg = cfg;
        Event.RefreshFirstCharge();
    }

    public void UpdataFirstChargeData(CSNotifyFirstChargeActData data)
    {
        m_firstChargeActData = data;
        Event.RefreshFirstCharge();
    }

    public void UpdateSecondChargeCfg(CSNotifySecondChargeActCfg cfg)
    {
        SecondChargeActCfg = cfg;
        Event.RefreshSecondCharge();
    }

    public void UpdateSecondChargeData(CSNotifySecondChargeActData data)
    {
        m_secondChargeActData = data;
        Event.RefreshSecondCharge();
    }

    /// <summary>Whether the first gift is claimed.</summary>
    public bool HaveDrawFirCharge() => m_firstChargeActData is { AwardTime: not 0 };

    /// <summary>Whether the player has ever topped up, which earns the first gift.</summary>
    public bool CheckIsHaveCharge() => m_firstChargeActData is { LastChargeTime: not 0 };

    /// <summary>Whether the second gift is claimed.</summary>
    public bool HaveDrawSecondCharge() => m_secondChargeActData is { AwardTime: not 0 };

    /// <summary>Whether the player has topped up enough for the second gift. Still true once it is claimed.</summary>
    public bool CheckSecondChargeCanTake() => SecondChargeCurRmb >= SecondChargeActCfg?.RequiredRmb;

    /// <summary>Opens the window of the first gift once for each hero, but not when a new player sees the home screen for the first time.</summary>
    public void OfferFirstCharge()
    {
        var save = ClientSaveData.Instance.GetSaveData<ActorSaveData>();
        var isDue = IsFirstChargeOnOffer && save.IsNeedShowFirstCharge == 1 && !ForceHideFirstTime;
        ForceHideFirstTime = false;
        if (!isDue)
            return;

        save.IsNeedShowFirstCharge = 0;
        save.Save();
        Event.ShowFirstChargeUI();
    }

    private void ClearFirstCharge()
    {
        FirstChargeActCfg = null;
        m_firstChargeActData = null;
        SecondChargeActCfg = null;
        m_secondChargeActData = null;
        ForceHideFirstTime = false;
    }
}
