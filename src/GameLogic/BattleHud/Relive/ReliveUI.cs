using BattleCore;
using Engine;
using net;
using ResDef;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>Shown when the hero has died. Offers to revive him for a free revival, for jade or for a video.</summary>
public sealed class ReliveUI : UIWindow
{
    private ZorText m_textLeftTime, m_textLeftCnt, m_textCost, m_textLeftFreeCnt, m_textMaterialCost, m_textADDesc;
    private SceneObject m_goGift, m_goLeave;
    private Image m_imgCost, m_imgMaterialCost;
    private Button m_btnCost, m_btnFree, m_btnAdRelive, m_btnCloseTop, m_btnClose;
    private GameTimer? m_timer;
    private int m_totalCntDown; // seconds until the battle is given up
    private uint m_costNum;
    private bool m_pauseCntDown, m_isWatchingAd;

    /// <summary>A revive request is pending. Until the server answers, the battle can't be given up.</summary>
    private bool m_isReviving;

    private static BattleSys Battle => BattleSys.Instance;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool IsFixedUI() => true;

    /// <summary>Does nothing: a slip of the key would lose the battle while the hero can still be revived.</summary>
    public override void Dismiss()
    {
    }

    public void Init()
    {
        StartCountDown();
        m_textLeftCnt.Text = G.R(TextDefine.ID_BATTLE_RELIVE_LEFT_CNT, Battle.GetLeftReliveCnt());
        ShowPrice(DataCenterSys.Instance.m_curPlayerData?.FreeReliveCnt ?? 0);
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        GameTimerMgr.Instance.CreateUnscaleLoopTimer(ref m_timer, "update relive ui", 1, CountDown);
    }

    protected override void BindMemberProperty()
    {
        m_btnCost.AddSingleClick(ReliveOnClick);
        m_btnFree.AddSingleClick(ReliveOnClick);
        m_btnAdRelive.AddSingleClick(ReliveByAd);
        m_btnCloseTop.AddSingleClick(GiveUp);
        m_btnClose.AddSingleClick(GiveUp);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IShopUI_Event.OnQuickBuyUIShow, () => m_pauseCntDown = true);
        AddUIEvent(IShopUI_Event.OnQuickBuyUIClose, () => m_pauseCntDown = false);
        AddUIEvent<AdType, int>(IADLogic_Event.AdWatchNotify, OnAdWatched);
        AddUIEvent(IBattleLogic_Event.OnLevelClear, Close);
    }

    protected override void OnCreate()
    {
        HoldPause();
        AudioSys.GameMgr.SetAllEffectPause(true);
        var ads = AdDataMgr.Instance;
        var hasAd = !Battle.IsMulti() && ads.GetADRemainCnt(AdType.AD_TYPE_DEATH) > 0;
        m_goGift.SetActive(hasAd);
        m_goLeave.SetActive(!hasAd);
        if (!hasAd)
            return;

        var offer = AdDataMgr.HasVideos ? TextDefine.ID_LABEL_AD_RELIVE : TextDefine.ID_LABEL_GIFT_RELIVE;
        m_textADDesc.Text = G.R(offer, ads.GetADRemainCnt(AdType.AD_TYPE_DEATH));
        if (!AdDataMgr.HasVideos)
            m_btnAdRelive.SceneObject.GetInChildren<ZorText>()!.Text = G.R(TextDefine.ID_PVP_RELIVE_FREE);
    }

    protected override void OnDestroy()
    {
        AudioSys.GameMgr.SetAllEffectPause(false);
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
    }

    private static void Relive() => Battle.TryRelive(CmdReliveType.PVE_NORMAL_TYPE);

    private void ShowPrice(uint freeReliveCnt)
    {
        var isFree = freeReliveCnt > 0;
        m_btnFree.SceneObject.SetActive(isFree);
        m_btnCost.SceneObject.SetActive(!isFree);
        m_textLeftFreeCnt.SetActive(isFree);
        m_costNum = isFree ? 0 : (uint)(LevelCfgMgr.Instance.GetReliveCostCfg(Battle.GetReliveCnt() + 1)?.Diamond ?? 0);
        m_textLeftFreeCnt.Text = G.R(TextDefine.ID_BATTLE_FREE_RELIVE_CNT, freeReliveCnt);
        m_textMaterialCost.Text = $"{freeReliveCnt}";
        m_textCost.Text = $"{m_costNum}";
        UICommonCfg.SetSprite(m_imgMaterialCost, UICommonCfg.GetCurrencyIconName(CurrencyType.CURRENCY_FREERELIVE));
        UICommonCfg.SetSprite(m_imgCost, UICommonCfg.GetCurrencyIconName(CurrencyType.CURRENCY_DIAMOND));
    }

    private void StartCountDown()
    {
        m_totalCntDown = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.ReliveMaxWaitTime);
        ShowTimeLeft();
    }

    private void ShowTimeLeft() => m_textLeftTime.Text = $"{m_totalCntDown}";

    /// <summary>Counts down until the battle is given up. Waits while the player buys jade or watches a video, and while the connection is lost.</summary>
    private void CountDown()
    {
        if (m_isWatchingAd || m_pauseCntDown || m_isReviving || !GameClient.Instance.IsEntered)
            return;

        m_totalCntDown--;
        ShowTimeLeft();
        if (m_totalCntDown <= 0)
            GiveUp();
    }

    private void GiveUp()
    {
        if (m_isReviving)
            return;

        Battle.StopBattleDelayTime(BattleEndReason.Reason_Player_Dead);
        Close();
    }

    private void ReliveOnClick()
    {
        // The window closes a moment after the last blow, and a revival in between would be paid for nothing.
        if (BattleCoreSys.Instance.CurrBattle is { Context.IsBattleFinish: true })
            return;

        if (m_isReviving || !ActorHelper.CheckCurrencyEnough(CurrencyType.CURRENCY_DIAMOND, m_costNum))
            return;

        m_isReviving = LevelNetMsgMgr.Instance.ReliveReq(Stage: 0, Battle.m_levelMgr.GetCurMapId(), Relive, OnReviveFailed);
    }

    /// <summary>
    /// Restarts the count-down if the server's answer was lost, as the player may have paid. In a team only the server knows that, so it decides whether his
    /// jade is enough.
    /// </summary>
    private void OnReviveFailed(bool isRefused)
    {
        m_isReviving = false;
        if (isRefused)
            return;

        StartCountDown();
        if (Battle.IsMulti())
            m_costNum = 0;
    }

    private void ReliveByAd()
    {
        m_isWatchingAd = true;
        var purpose = AdDataMgr.MakeExtraParam(AdType.AD_TYPE_DEATH, 0, (int)Battle.m_levelMgr.GetCurMapId());
        AdDataMgr.Instance.ShowAd(AdType.AD_TYPE_DEATH, purpose, isShowTime: false, () => m_isWatchingAd = false);
    }

    private void OnAdWatched(AdType adType, int param)
    {
        m_isWatchingAd = false;
        if (adType == AdType.AD_TYPE_DEATH)
            Relive();
    }
}
