/*
 * Shows a card for each NPC that passes the dropdown's filter, and the sum of the attributes they
 * give. A change of the filter or of NPC data runs Refresh, which sets up the cards anew and so
 * turns them to their front. Changes of red marks or equipment just redraw the existing cards,
 * which keeps their side and the scroll position. DescribeAttrs also serves the lists on the back
 * of the cards.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Album of the sects' NPCs, with the attributes that their affinity adds to the hero.</summary>
public sealed class MenPaiYourenlu : MenPaiWindow
{
    private readonly List<MenPaiYourenluItem> m_cards = [];
    private DropDown m_ddDropdown;
    private Button m_btnOnKeyReceive;
    private ScrollView m_scrollFriends;
    private ZorText m_textTotals;
    private Transform m_tfCards;
    private SceneObject m_itemCard;

    public override ModalType GetModalType() => ModalType.NormalType;

    /// <summary>Lists attributes as text, such as "Attack+12". Entries of the same attribute are added up.</summary>
    public static string DescribeAttrs(IEnumerable<ResAttrImpactData> attrs, string separator)
    {
        // Entries with DataType 0 are dropped. AddType is part of the key, so 5 and 7 of the same
        // type and AddType become 12, while a value with another AddType stays a separate entry.
        var totals = attrs
            .Where(static attr => attr.DataType != 0)
            .GroupBy(static attr => (attr.DataType, attr.AddType), static attr => attr.Value);
        var text = string.Join(separator, totals.Select(static total => DescribeOne(total.Key.DataType, total.Key.AddType, total.Sum())));
        return text.Length > 0 ? text : G.R(TextDefine.ID_LABEL_COMM_NONE);

        static string DescribeOne(short type, byte addType, float value)
        {
            var gain = AttrHelper.GetAttrDisplayInfo(type, addType, value)?.strVal ?? "";
            return G.R(TextDefine.ID_LABEL_MENPAI_ALBUM_GAIN, AttrHelper.GetAttributeNameByAttrId(type), gain);
        }
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IMenPaiLogic_Event.OnMenPaiNpcDataChange, Refresh);
        WatchUIEvents(RefreshCards, IMenPaiLogic_Event.OnMenPaiRedChange, IActorLogicEvent_Event.OnMainPlayerEquipChange);

        void RefreshCards() => m_cards.ForEach(static card => card.RefreshView());
    }

    protected override void OnCreate()
    {
        // The order of the options must match the values of MenPaiYRLShaiXuanType, because Refresh
        // casts the chosen index to it.
        m_ddDropdown.SetOptions(
        [
            G.R(TextDefine.ID_LABEL_MENPAI_SHAIXUAN_All), G.R(TextDefine.ID_LABEL_MENPAI_SHAIXUAN_LEADER), G.R(TextDefine.ID_LABEL_MENPAI_SHAIXUAN_ELDER),
            G.R(TextDefine.ID_LABEL_MENPAI_SHAIXUAN_PETERXS), G.R(TextDefine.ID_LABEL_MENPAI_SHAIXUAN_BROTHER),
        ]);
        m_ddDropdown.Changed.Add(_ => Refresh());
        m_btnOnKeyReceive.Clicked.Add(static () =>
        {
            if (Data.IsCanYourenluOneKeyReceive())
                Net.GetAllNpcHaoGanRewardReq();
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_NO_REWARD);
        });
        Refresh();
    }

    private void Refresh()
    {
        var npcs = Data.GetAllNpcData((MenPaiYRLShaiXuanType)m_ddDropdown.Value);
        // Brings m_cards to the number of NPCs first, so that the loop can use one index for both
        // lists.
        AdjustIconNum(m_cards, npcs.Count, m_tfCards, m_itemCard);
        for (var i = 0; i < npcs.Count; i++)
            m_cards[i].Init(npcs[i]);

        // The totals are taken from the filtered NPCs, so they change with the dropdown.
        m_textTotals.Text = DescribeAttrs(Data.GetAllNpcAttrs(npcs), "    ");
        UISpriteHelper.Instance.SetGray(m_btnOnKeyReceive.SceneObject, !Data.IsCanYourenluOneKeyReceive());
        m_scrollFriends.VerticalPosition = 1;
    }
}
