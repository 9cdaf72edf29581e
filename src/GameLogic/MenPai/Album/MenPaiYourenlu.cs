/*
 * Shows sect NPCs as cards, filtered by a dropdown, with their summed attributes and a button that
 * claims the affinity rewards in one go. Refresh rebuilds cards, totals and button from
 * MenPaiDataMgr when the window is created, when NPC data changes and when another filter is
 * picked. Red dot and equipment events only redraw the cards already there.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The album of all who are worth knowing in the sects, and what their friendship adds to the hero.</summary>
public sealed class MenPaiYourenlu : MenPaiWindow
{
    private readonly List<MenPaiYourenluItem> m_cards = [];
    private DropDown m_ddDropdown;
    private Button m_btnOnKeyReceive;
    private ScrollView m_scrollFriends;
    private ZorText m_textTotals;
    private Transform m_tfCards;
    private SceneObject m_itemCard;

    /// <summary>"Attack+12", for each attribute once.</summary>
    public static string Describe(IEnumerable<ResAttrImpactData> attrs, string between) =>
        string.Join(between, attrs.Where(static attr => attr.DataType != 0).GroupBy(static attr => (attr.DataType, attr.AddType)).Select(static same => G.R(TextDefine.LabelId21180124,
            AttrHelper.GetAttributeNameByAttrId(same.Key.DataType), AttrHelper.GetAttrDisplayInfo(same.Key.DataType, same.Key.AddType, same.Sum(static attr => attr.Value))?.strVal ?? "")))
            is { Length: > 0 } text ? text : G.R(TextDefine.ID_LABEL_COMM_NONE);

    protected override void RegisterEvent()
    {
        AddUIEvent(IMenPaiLogic_Event.OnMenPaiNpcDataChange, Refresh);
        WatchUIEvents(() => m_cards.ForEach(static card => card.RefreshView()), IMenPaiLogic_Event.OnMenPaiRedChange, IActorLogicEvent_Event.OnMainPlayerEquipChange);
    }

    protected override void OnCreate()
    {
        // Refresh casts the chosen index to MenPaiYRLShaiXuanType, so the order here must follow
        // that enum's values.
        m_ddDropdown.SetOptions(
        [
            G.R(TextDefine.ID_LABEL_MENPAI_SHAIXUAN_All), G.R(TextDefine.ID_LABEL_MENPAI_SHAIXUAN_LEADER), G.R(TextDefine.ID_LABEL_MENPAI_SHAIXUAN_ELDER),
            G.R(TextDefine.ID_LABEL_MENPAI_SHAIXUAN_PETERXS), G.R(TextDefine.ID_LABEL_MENPAI_SHAIXUAN_BROTHER),
        ]);
        m_ddDropdown.Changed.Add(_ =>
        {
            Refresh();
            // Only a new filter resets the scroll position; a refresh after a data change leaves
            // it alone.
            m_scrollFriends.VerticalPosition = 1;
        });
        m_btnOnKeyReceive.Clicked.Add(static () =>
        {
            if (Data.IsCanYourenluOneKeyReceive()) Net.GetAllNpcHaoGanRewardReq();
            else UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_NO_REWARD);
        });
        Refresh();
    }

    private void Refresh()
    {
        var npcs = Data.GetAllNpcData((MenPaiYRLShaiXuanType)m_ddDropdown.Value);
        // Must come before the loop, which needs a card for each index below npcs.Count.
        AdjustIconNum(m_cards, npcs.Count, m_tfCards, m_itemCard);
        for (var i = 0; i < npcs.Count; i++) m_cards[i].Init(npcs[i]);
        // Covers only the filtered NPCs. Two that give 5 and 7 of the same attribute and AddType
        // appear as one entry of 12.
        m_textTotals.Text = Describe(Data.GetAllNpcAttrs(npcs), "    ");
        UISpriteHelper.Instance.SetGray(m_btnOnKeyReceive.SceneObject, !Data.IsCanYourenluOneKeyReceive());
    }
}
