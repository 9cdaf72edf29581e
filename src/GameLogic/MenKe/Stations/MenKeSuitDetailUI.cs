/*
 * Compares the current rank of a suit with the next one, in the panels m_now and m_next. Init
 * picks one of three suits; the level and quality suits take their rank from MenKeDataMgr, the
 * equipment suit from one station's pieces. Each branch follows the same pattern: without a
 * current rank m_now tells what the first one needs, and without a next rank m_next holds a note
 * instead.
 */
using ResDef;

namespace Q9Game;

/// <summary>What a harmony gives now, and what the next asks for and gives.</summary>
public sealed class MenKeSuitDetailUI : UIWindow
{
    [Child] private MenKeSuitPanel m_now, m_next;
    private ZorText m_textTitle;

    private static MenKeDataMgr Data => MenKeDataMgr.Instance;

    private static MenKeConfigMgr Config => MenKeConfigMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(EMenKeSuitType type, int stationId)
    {
        // Only the equipment suit uses stationId; any type other than the first two ends there.
        if (type == EMenKeSuitType.LevelSuit) ShowLevelSuit();
        else if (type == EMenKeSuitType.QualitySuit) ShowQualitySuit();
        else ShowEquipSuit(stationId);
    }

    private void ShowLevelSuit()
    {
        m_textTitle.Text = G.R(TextDefine.LabelId21180613);
        // Ranks have consecutive ids, so the next is the current id plus 1. Either lookup may give
        // null: now before the first rank is reached, next after the last.
        var (now, next) = (Config.GetStationLevelSuitConfig(Data.LevelSuitId), Config.GetStationLevelSuitConfig(Data.LevelSuitId + 1));
        var ending = G.R(TextDefine.ID_LABEL_STAR_BODY);
        if (now is not null) m_now.Init(now.Name, Progress(now)).ShowAttrs(now.Attr, null, ending);
        else if (next is not null) m_now.InitNote(G.R(TextDefine.LabelId21180614, next.ActivateNeedMenKeNum, next.MinActivateLevel));
        // Both attribute lists are passed so that the panel can set the next rank against the
        // current one; now is null when no rank is held yet.
        if (next is null) m_next.InitNote(G.R(TextDefine.LabelId21180616));
        else m_next.Init(next.Name, Progress(next)).ShowAttrs(now?.Attr, next.Attr, ending);

        // Takes the required level, the number of stations counted for that level, and the number
        // needed.
        static string Progress(StationLevelSuitConfig suit) =>
            G.R(TextDefine.LabelId21180615, suit.MinActivateLevel, Data.GetStationLevelNum(suit.MinActivateLevel), suit.ActivateNeedMenKeNum);
    }

    private void ShowQualitySuit()
    {
        m_textTitle.Text = G.R(TextDefine.ID_LABEL_EQUIP_QUALITY_SUIT);
        var (now, next) = (Config.GetStationQualitySuitConfig(Data.QualitySuitId), Config.GetStationQualitySuitConfig(Data.QualitySuitId + 1));
        // NeedQualityNum is passed twice because a rank already held counts as complete: one that
        // needs 4 shows 4 and 4, without a count of the stations.
        if (now is not null) Fill(m_now, now, G.R(TextDefine.LabelId21180671, Color(now), now.NeedQualityNum, now.NeedQualityNum));
        else if (next is not null) m_now.InitNote(G.R(TextDefine.LabelId21180617, next.NeedQualityNum, Color(next)));
        // Here the real count is shown: 2 that qualify out of 5 needed give "2/5".
        if (next is null) m_next.InitNote(G.R(TextDefine.LabelId21180618));
        else Fill(m_next, next, G.R(TextDefine.LabelId21180619, Color(next), $"{Data.CalculateQualitySuitNum(next)}/{next.NeedQualityNum}"));

        static string Color(StationQualitySuitConfig suit) => UICommonCfg.GetColorName(suit.NeedQuality);

        // AtkRatio is a fraction, shown as a percentage with at most two decimals: 0.125 gives
        // "+12.5%" and 0.1 gives "+10%".
        static void Fill(MenKeSuitPanel panel, StationQualitySuitConfig suit, string progress) => panel.Init(suit.Name, progress).ShowLines(
            (G.R(TextDefine.LabelId21180623), $"+{suit.AtkRatio * 100:0.##}%", null),
            (G.R(TextDefine.LabelId21180624), $"{suit.LimitTime}", null),
            (G.R(TextDefine.LabelId21180625), $"{suit.LimitCardNum}", null));
    }

    private void ShowEquipSuit(int stationId)
    {
        m_textTitle.Text = G.R(TextDefine.LabelId21180620);
        // Without data for the station only the title is set.
        if (Data.GetStationDataByStationId((uint)stationId) is not { } station) return;
        // The weakest piece decides the rank: levels 3, 5, 5 and 6 are looked up as 3. A station
        // without pieces counts as level 0.
        var now = Config.GetCurMenKeEquipSuitConfig(stationId, station.MinPieceLevel());
        // Without a current suit this asks for suit level 1; with suit level 2 it asks for 3.
        var next = Config.GetMenKeEquipSuitConfigBySuitId(stationId, (now?.SuitLevel ?? 0) + 1);
        if (now is not null) m_now.Init(now.SuitName, station.SuitProgress(now), now.Des);
        else if (next is not null) m_now.InitNote(G.R(TextDefine.LabelId21180621, next.NeedLevel));
        if (next is null) m_next.InitNote(G.R(TextDefine.LabelId21180622));
        else m_next.Init(next.SuitName, station.SuitProgress(next), $"<color=#258952>{next.Des}</color>");
    }
}
