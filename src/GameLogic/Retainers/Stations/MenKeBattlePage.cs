/*
 * Draws the deployment page: a slot for each station in the table, placed by its configured
 * position, and the seals of the two sets. The page takes its stations from the config, and each
 * slot looks up the server's entry for its station, so a slot appears even before the server has
 * sent one. A tap on a slot raises an event that MenKeUIController turns into a window.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows the stations with their retainers, the sets that these complete, and their total power.</summary>
public sealed class MenKeBattlePage : MenKePage
{
    private readonly List<MenKeSlotItem> m_slotItems = [];
    private RectTransform m_tfSlotItemRoot;
    private SceneObject m_itemSlot;
    private Button m_btnLevelGMTips, m_btnQualityGMTips, m_btnRule;
    private Image m_imgLevelGM, m_imgQualityGM;
    private ZorText m_textLevelSuit, m_textQulitySuit, m_textPower;

    protected override void BindMemberProperty()
    {
        m_btnLevelGMTips.Clicked.Add(static () => Event.ShowMenKeSuitUI(EMenKeSuitType.LevelSuit, 0));
        m_btnQualityGMTips.Clicked.Add(static () => Event.ShowMenKeSuitUI(EMenKeSuitType.QualitySuit, 0));
        m_btnRule.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_MENKE_RULES));
    }

    protected override void RefreshUI()
    {
        var config = MenKeConfigMgr.Instance;
        var stations = config.GetMenKeStationConfigs();
        // Brings the number of slots in line with the table before the loop indexes them.
        AdjustIconNum(m_slotItems, stations.Count, m_tfSlotItemRoot, m_itemSlot);
        for (var i = 0; i < stations.Count; i++)
            m_slotItems[i].InitSlotCfg(stations[i]);

        // An id without a table row gives a null name, which ShowSuit draws as an inactive set.
        ShowSuit(m_imgLevelGM, m_textLevelSuit, config.GetStationLevelSuitConfig(Data.LevelSuitId)?.Name);
        ShowSuit(m_imgQualityGM, m_textQulitySuit, config.GetStationQualitySuitConfig(Data.QualitySuitId)?.Name);
        m_textPower.Text = $"{Data.CalFightInStation()}";
    }

    private static void ShowSuit(Image seal, ZorText text, string? name)
    {
        UICommonCfg.SetSprite(seal, name is null ? "mk_frame_gm_02" : "mk_frame_gm_01");
        text.Text = name ?? G.R(TextDefine.ID_MENKE_SUIT_OFF);
    }
}

/// <summary>A station with its retainer. A tap opens his details, or the choice of one for a free station.</summary>
public sealed class MenKeSlotItem : UIEventItem<MenKeSlotItem>
{
    [Child] private MenKeItem m_itemMenKe;
    private SceneObject m_goEmpty, m_goRed;
    private ZorText m_textLevel;
    private MenKeInfo? m_holder;
    private int m_stationId;

    public void InitSlotCfg(MenKeStationConfig cfg)
    {
        var station = MenKeDataMgr.Instance.GetStationDataByStationId((uint)cfg.StationID);
        // The click handler is bound once and reads these fields at the tap, so each refresh has
        // to update both the id and the holder.
        m_stationId = cfg.StationID;
        m_holder = station?.GetRetainer();
        transform.AnchoredPosition = new(cfg.DisplayPosX, cfg.DisplayPosY);
        m_itemMenKe.Init(m_holder);
        m_goEmpty.SetActive(m_holder is null);
        // With no entry from the server the comparison is null == false, which is false, so the
        // dot stays off.
        m_goRed.SetActive(station?.IsOccupied() == false && MenKeDataMgr.Instance.CheckBattleRedNode());
        // A holder can only come from an entry, so station is not null in the second branch.
        m_textLevel.Text = m_holder is null ? "" : G.R(TextDefine.ID_LABEL_MENKE_LEVEL, station!.Level);
    }

    protected override void BindMemberProperty() => BindClickEvent(_ =>
    {
        if (m_holder is null)
            GameEvent.Get<IMenKe>().ShowBattleFightUI(m_stationId, replaceMenKeId: 0);
        else
            GameEvent.Get<IMenKe>().ShowMenKeTipsUI(m_holder, m_stationId, tag: -1);
    });
}
