/*
 * Shows a row of station cards and, below it, the gear of the selected station with its set bonus.
 * m_station carries the selection; RefreshUI finds it again in the newest data, then draws the
 * cards, the pieces, the stock bar and the set from it. A tap on a card goes through
 * SelectStation, which may move the selection and refreshes. Upgrades are only requested here, and
 * the station push brings the new levels.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Upgrades the gear of the selected station.</summary>
public sealed class MenKeEquipmentPage : MenKePage
{
    private readonly List<SlotEquipMK> m_cards = [];
    private readonly List<SlotEquipmentItem> m_pieces = [];
    [Child] private StationStockBar m_stock;
    private RectTransform m_tfEquipSlot, m_tfPieces;
    private SceneObject m_itemSlotEquipMK, m_itemSlotEquipment, m_goNobody;
    private Button m_btnLevelTips;
    private ZorText m_textLevelSuit, m_textLevelAttrInfo;
    /// <summary>
    /// Null until the first refresh, and whenever the server's list has no stations.
    /// </summary>
    private CSStationEntry? m_station;

    protected override void BindMemberProperty()
    {
        // The handler can count on a station, as RefreshLevelSuitInfo hides this button while
        // there is none.
        m_btnLevelTips.Clicked.Add(() => Event.ShowMenKeSuitUI(EMenKeSuitType.EquipLevelSuit, m_station!.StationID));
        m_stock.Clicked.Add(() =>
        {
            StationSteps.OfferMaterial(m_station!.StationEquipList.Select(piece => m_station!.GetNextStep(piece)));
            MenKeNetMgr.Instance.MenKeEquipAutoUpgradeReq(m_station!.StationID);
        });
    }

    protected override void RefreshUI()
    {
        var stations = Data.GetStationDataLists();
        // Matches by id because a push replaces the entries, and the old object would keep showing
        // old levels. On the first refresh nothing matches, so the first station is taken.
        m_station = stations.Find(station => station.StationID == m_station?.StationID) ?? stations.FirstOrDefault();
        AdjustIconNum(m_cards, stations.Count, m_tfEquipSlot, m_itemSlotEquipMK);
        foreach (var (card, station) in m_cards.Zip(stations))
        {
            // Comparing objects works here because m_station was just taken from this same list.
            card.Init(station, station == m_station);
            // Bound again on each refresh, since the handler captures the entry and a push makes
            // that outdated.
            card.BindClickEvent(_ => SelectStation(station));
        }

        // Without a station the count is 0, so the loop below never touches the null m_station.
        AdjustIconNum(m_pieces, m_station?.StationEquipCnt ?? 0, m_tfPieces, m_itemSlotEquipment);
        for (var i = 0; i < m_pieces.Count; i++)
            m_pieces[i].Init(m_station!, m_station!.StationEquipList[i]);

        m_goNobody.SetActive(m_pieces.Count == 0);
        m_stock.Init(MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_EQUIP_UPGRADE_ID, MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_EQUIP_UPGRADE_TUPO_ID, m_station is not null);
        RefreshLevelSuitInfo();
    }

    private void SelectStation(CSStationEntry station)
    {
        // A free station has no retainer to equip for, so a tap on it shows a message and keeps
        // the previous selection.
        if (station.IsOccupied())
            m_station = station;
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_MENKE_STATION_FREE);

        RefreshUI();
    }

    private void RefreshLevelSuitInfo()
    {
        // Picks the next set by the lowest gear level. With sets that need 10 and 20, a lowest
        // level of 10 already shows the second, and it stays at 20 and above. Null means no
        // station or no sets for it.
        var suit = m_station is null ? null : MenKeConfigMgr.Instance.GetMenKeEquipSuitConfig(m_station.StationID, m_station.GetMinEquipLevel());
        m_btnLevelTips.SceneObject.SetActive(suit is not null);
        if (suit is null)
            return;

        m_textLevelSuit.Text = G.R(TextDefine.ID_LABEL_MENKE_SUIT_PROGRESS, suit.SuitName, m_station!.FormatSuitProgress(suit));
        m_textLevelAttrInfo.Text = G.R(TextDefine.ID_LABEL_MENKE_SUIT_BONUS, suit.Des);
    }
}

/// <summary>A station in the row from which one is selected.</summary>
public sealed class SlotEquipMK : UIEventItem<SlotEquipMK>
{
    [Child] private UIActorSpineWidget m_model;
    private SceneObject m_goSelect, m_goMaskImg, m_goRed;
    private ZorText m_textName;

    public void Init(CSStationEntry station, bool isChosen)
    {
        m_model.ShowModel((uint)(station.GetRetainer()?.Config.ModelID ?? 0));
        m_textName.Text = station.GetRetainer()?.ColoredName ?? "";
        m_goMaskImg.SetActive(!station.IsOccupied());
        // RefreshUI may fall back to a first station that is free; it is then chosen but not
        // marked.
        m_goSelect.SetActive(isChosen && station.IsOccupied());
        m_goRed.SetActive(station.IsOccupied() && station.HasAffordableEquipStep());
    }

    /// <summary>
    /// Scaled once at binding, as in DevMenKeItem, because the factor would compound.
    /// </summary>
    protected override void BindMemberProperty() => MenKeConfigMgr.Instance.ScaleModel(m_model, MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_EQUIPMENT_MODEL_SCALE);
}

/// <summary>A piece of a station's gear with the button that upgrades it.</summary>
public sealed class SlotEquipmentItem : UIWindowWidget
{
    [Child] private StationStepButton m_step;
    private Image m_imgQualitypIcon, m_imgEquipIcon;
    private ZorText m_textLv, m_textPiece, m_textAttr;

    public void Init(CSStationEntry station, CSStationEquipEntry piece)
    {
        // Without a row for this slot and level, the card is left untouched.
        if (MenKeConfigMgr.Instance.GetMenKeEquipConfig(station.StationID, piece.Slot, piece.Level) is not { } cfg)
            return;

        UICommonCfg.SetSprite(m_imgQualitypIcon, UICommonCfg.GetItemQualityImgName(cfg.Quality));
        UICommonCfg.SetSprite(m_imgEquipIcon, cfg.EquipIcon);
        m_textLv.Text = piece.Level > 0 ? UICommonCfg.GetLevelMark(piece.Level) : "";
        m_textPiece.Text = cfg.Name;
        // OfType drops attributes for which there is no display info, so they leave no blank line.
        var attrs = cfg.Attr.Select(AttrHelper.GetAttrDisplayInfo).OfType<AttrDisplayInfo>();
        m_textAttr.Text = string.Join('\n', attrs.Select(static attr => $"{attr.attrName} +{attr.strVal}"));
        var step = station.GetNextStep(piece);
        // Level 0 marks the piece as new. The button goes by IsReady, while a station's own
        // upgrade goes by IsAffordable.
        m_step.Init(step, piece.Level == 0, step.IsReady, () => MenKeNetMgr.Instance.MenKeEquipUpgradeReq(station.StationID, piece.Slot));
    }
}
