/*
 * Shows the number and chapter of the next story level and requests its start on a tap, refreshing
 * whenever the player's level data changes.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The way into the next level of the story.</summary>
public sealed class MainLevelPage : UIWindowWidget
{
    private ZorText m_textLevel;
    private Button m_btnStart;

    private static LevelBaseConfig? NextLevel => DataCenterSys.Instance.m_curPlayerData?.LevelData.GetNextLevelCfg();

    protected override void BindMemberProperty() => m_btnStart.Clicked.Add(static () =>
    {
        // The level is read again at the tap, so the request names the one that is next now.
        // Without one, nothing is sent.
        if (NextLevel is { } level) LevelNetMsgMgr.Instance.StartLevelReq((int)level.LevelID, (int)LevelDifficultType.DifficultNormal);
    });

    protected override void RegisterEvent() => AddUIEvent(IActorLogicEvent_Event.OnMainPlayerLevelDataChange, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        // Hidden when no role is logged in or no level is left.
        Show(NextLevel is not null);
        if (NextLevel is { } level && LevelCfgMgr.Instance.GetChapterCfg(level.ChapterID) is { } chapter)
            m_textLevel.Text = G.R(TextDefine.ID_LABEL_LEVEL_OF_CHAPTER, chapter.ChapterNum, level.Sort, chapter.Name);
    }
}
