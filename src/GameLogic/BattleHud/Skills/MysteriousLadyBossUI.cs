using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A pedlar's goods in the middle of a battle, which waits. Each is sold once.</summary>
public sealed class MysteriousLadyBossUI : UIWindow
{
    private readonly List<SkillItem> m_items = [];
    [Child] private CurrencyDisplayBlock m_purse;
    private Transform m_tfGoods;
    private SceneObject m_itemSkill;
    private Button m_btnHomePage;
    private int m_curLadyBossEventID;

    /// <param name="skillList">Holds the one event whose goods these are.</param>
    public void Init(int skillCnt, int[] skillList)
    {
        if (skillCnt != 1 || BootyConfigMgr.Instance.GetMysteriousLadyBossConfig(skillList[0]) is not { } offer)
        {
            Close();
            return;
        }

        m_curLadyBossEventID = offer.LadyBossEventID;
        var goods = Array.FindAll(offer.AttrItemData, static ware => ware.GoodID != 0);
        AdjustIconNum(m_items, goods.Length, m_tfGoods, m_itemSkill);
        foreach (var (index, ware) in goods.Index())
        {
            m_items[index].RefrashData(ware);
            m_items[index].BindClickEvent(_ => Buy(ware, index));
        }
    }

    protected override void BindMemberProperty() => m_btnHomePage.Clicked.Add(Close);

    protected override void RegisterEvent() => AddUIEvent(IShopUI_Event.BuyItemSuccessRes, OnBought);

    protected override void OnCreate()
    {
        GameEvent.Get<IBattleLogic>().BreakTouchMove();
        HoldPause();
        m_purse.NoClickCB();
    }

    protected override void OnDestroy() => ShopDataMgr.Instance.ClearHasBuyGoodIndexList();

    private void Buy(ItemAttributeData ware, int index)
    {
        if (ShopDataMgr.Instance.CheckHasBuyByIndex(index)) UISys.Mgr.ShowTipMsg(TextDefine.ID_PEDLAR_SOLD);
        else if (ActorHelper.CheckCurrencyEnough((CurrencyType)ware.CurrencyType, ware.CurrencyNum, true, Send)) Send();

        void Send() => ShopNetMsgMgr.Instance.BuyItemReq(m_curLadyBossEventID, index);
    }

    private void OnBought()
    {
        for (var i = 0; i < m_items.Count; i++) m_items[i].SetHasBuy(i);
        if (!ShopDataMgr.Instance.CheckCanBuyByCount(m_items.Count)) Close();
    }
}
