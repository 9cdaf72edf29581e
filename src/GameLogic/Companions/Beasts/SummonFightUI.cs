/*
 * Shows the fight slots as cards and sends a request to fill or empty the chosen one. Init must
 * run first, as it sets the summon to deploy and draws the cards with none chosen. A click on a
 * card runs SelectSlot again, which redraws them all. The dialog changes no data itself: it closes
 * when the server's new slot list arrives.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Dialog to put a summon into a fight slot, or to empty one.</summary>
public sealed class SummonFightUI : UIWindow
{
    private readonly List<CompanionCard> m_cards = [];
    private Transform m_tfSlots;
    private Button m_btnEquip, m_btnTakeOff;
    private uint m_summonId;
    /// <summary>
    /// Index of the chosen slot, which is also its position in SummonFightList; -1 while none is
    /// chosen.
    /// </summary>
    private int m_selectIndex;

    private static List<SummonFightConfig> Slots => SummonCfgMgr.Instance.FightSlots;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(uint summonId)
    {
        m_summonId = summonId;
        SelectSlot(null);
    }

    protected override void BindMemberProperty()
    {
        m_btnEquip.Clicked.Add(() => SummonNetMgr.Instance.WearSummonReq(m_summonId, m_selectIndex));
        m_btnTakeOff.Clicked.Add(() => SummonNetMgr.Instance.UnWearSummonReq(GetSummonIn(m_selectIndex)));
    }

    protected override void RegisterEvent() => AddUIEvent(ISummonUI_Event.UpdateSummonFightData, Close);

    /// <summary>
    /// Gives 0, the mark of an empty slot, for a position outside the list too, such as -1.
    /// </summary>
    private static uint GetSummonIn(long slot) => SummonDataMgr.Instance.SummonFightList.ElementAtOrDefault((int)slot);

    private static CardContent GetCardContent(SummonFightConfig slot) => SummonCfgMgr.Instance.GetSummonBaseConfig(GetSummonIn(slot.Index)) is { } summon
        ? new(summon.BaseIcon, (int)summon.SummonQuality, summon.Name)
        : CardContent.Empty(SummonDataMgr.IsOpen(slot), SummonDataMgr.IsOpen(slot) ? "" : G.R(TextDefine.ID_LABEL_SUMMON_FIGHT_UNLOCK_TIP, slot.PlayerLevel));

    private void SelectSlot(SummonFightConfig? chosen)
    {
        m_selectIndex = (int?)chosen?.Index ?? -1;
        this.ShowCards(m_cards, m_tfSlots, Slots, slot => GetCardContent(slot) with { IsChosen = slot == chosen }, SelectSlot);
    }
}
