/*
 * Fills two panels for one set: m_now with the rank reached and m_next with the rank after it.
 * Init picks a method by the set's type, and each of the three looks up both configs and treats
 * them alike. If no rank is reached, m_now holds just the condition of the next one; if there is
 * no next config, m_next holds just a note. The level and quality sets take their rank from Data,
 * while the gear set is worked out from the pieces of one station.
 */
using ResDef;

namespace Q9Game;

/// <summary>Shows the reached rank of a set, and the next one with its condition. Players know the sets as harmonies.</summary>
public sealed class MenKeSuitDetailUI : UIWindow
{
    [Child] private MenKeSuitPanel m_now, m_next;
    private ZorText m_textTitle;

    private static MenKeDataMgr Data => MenKeDataMgr.Instance;

    private static MenKeConfigMgr Config => MenKeConfigMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    /// <summary>
    /// The station matters for the gear set alone. Any type other than LevelSuit and QualitySuit
    /// ends up there.
    /// </summary>
    public void Init(EMenKeSuitType type, int stationId)
    {
        if (type == EMenKeSuitType.LevelSuit)
            ShowLevelSuit();
        else if (type == EMenKeSuitType.QualitySuit)
            ShowQualitySuit();
        else
            ShowEquipSuit(stationId);
    }

    private void ShowLevelSuit()
    {
        m_textTitle.Text = G.R(TextDefine.ID_TITLE_MENKE_LEVEL_HARMONY);
        var now = Config.GetStationLevelSuitConfig(Data.LevelSuitId);
        // Ranks are found by consecutive ids: after rank 3 comes 4. If id 4 had no config, rank 3
        // would be shown as the highest.
        var next = Config.GetStationLevelSuitConfig(Data.LevelSuitId + 1);
        var ending = G.R(TextDefine.ID_LABEL_STAR_BODY);
        if (now is not null)
            m_now.Init(now.Name, Progress(now)).ShowAttrs(now.Attr, null, ending, hasPlus: true);
        else if (next is not null)
            m_now.InitNote(G.R(TextDefine.ID_LABEL_MENKE_LEVEL_HARMONY_TAKES, next.ActivateNeedMenKeNum, next.MinActivateLevel));

        // Before the first rank now is null, so the next rank's attributes are passed with null to
        // compare against.
        if (next is null)
            m_next.InitNote(G.R(TextDefine.ID_LABEL_MENKE_LEVEL_HARMONY_HIGHEST));
        else
            m_next.Init(next.Name, Progress(next)).ShowNextWithGains(now?.Attr, next.Attr, ending);

        // The count is taken at the minimum level of the rank passed in, so the two panels can
        // show different counts.
        static string Progress(StationLevelSuitConfig suit) =>
            G.R(TextDefine.ID_LABEL_MENKE_LEVEL_HARMONY_NOW, suit.MinActivateLevel, Data.GetStationLevelNum(suit.MinActivateLevel), suit.ActivateNeedMenKeNum);
    }

    private void ShowQualitySuit()
    {
        m_textTitle.Text = G.R(TextDefine.ID_LABEL_EQUIP_QUALITY_SUIT);
        var now = Config.GetStationQualitySuitConfig(Data.QualitySuitId);
        var next = Config.GetStationQualitySuitConfig(Data.QualitySuitId + 1);
        // A reached rank prints NeedQualityNum as both count and goal, so a rank that needs 4
        // reads as 4 of 4. The real count is worked out for the next rank below.
        if (now is not null)
            Fill(m_now, now, G.R(TextDefine.ID_LABEL_MENKE_QUALITY_HARMONY_COUNT, Color(now), now.NeedQualityNum, now.NeedQualityNum));
        else if (next is not null)
            m_now.InitNote(G.R(TextDefine.ID_LABEL_MENKE_QUALITY_HARMONY_TAKES, next.NeedQualityNum, Color(next)));

        if (next is null)
            m_next.InitNote(G.R(TextDefine.ID_LABEL_MENKE_QUALITY_HARMONY_HIGHEST));
        else
            Fill(m_next, next, G.R(TextDefine.ID_LABEL_MENKE_QUALITY_HARMONY_NOW, Color(next), $"{Data.CalculateQualitySuitNum(next)}/{next.NeedQualityNum}"));

        static string Color(StationQualitySuitConfig suit) => UICommonCfg.GetColorName(suit.NeedQuality);

        // AtkRatio is a fraction and is printed with up to two decimals: 0.125 becomes 12.5% and
        // 0.1 becomes 10%.
        static void Fill(MenKeSuitPanel panel, StationQualitySuitConfig suit, string progress) => panel.Init(suit.Name, progress).ShowLines(
            (G.R(TextDefine.ID_LABEL_MENKE_ATTACK), $"{suit.AtkRatio * 100:0.##}%", null),
            (G.R(TextDefine.ID_LABEL_MENKE_SECONDS_PER_CARD), $"{suit.LimitTime}", null),
            (G.R(TextDefine.ID_LABEL_MENKE_CARDS_IN_HAND), $"{suit.LimitCardNum}", null));
    }

    private void ShowEquipSuit(int stationId)
    {
        m_textTitle.Text = G.R(TextDefine.ID_TITLE_MENKE_GEAR_HARMONY);
        // Without data for the station the title is set and both panels stay as they were.
        if (Data.GetStationDataByStationId((uint)stationId) is not { } station)
            return;

        // The weakest piece decides the rank: levels 5, 5, 5 and 3 count as 3. A station without
        // pieces counts as 0.
        var now = Config.GetCurMenKeEquipSuitConfig(stationId, station.GetMinEquipLevel());
        // With no rank reached, 0 + 1 looks up suit level 1, the first rank.
        var next = Config.GetMenKeEquipSuitConfigBySuitId(stationId, (now?.SuitLevel ?? 0) + 1);
        if (now is not null)
            m_now.Init(now.SuitName, station.FormatSuitProgress(now), now.Des);
        else if (next is not null)
            m_now.InitNote(G.R(TextDefine.ID_LABEL_MENKE_GEAR_HARMONY_TAKES, next.NeedLevel));

        if (next is null)
            m_next.InitNote(G.R(TextDefine.ID_LABEL_MENKE_GEAR_HARMONY_HIGHEST));
        else
            m_next.Init(next.SuitName, station.FormatSuitProgress(next), $"<color=#258952>{next.Des}</color>");
    }
}
