/*
 * Fills a row of the hero's road from a level's config entry, joined with the points in
 * XiaKeRoadDataMgr and the chapter found through the level tables.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A level, with the points of hero value (a currency) that the player has earned in it.</summary>
public sealed class XiaKeRoadItem : UILoopItemWidget
{
    [Child("m_bar/text")] private ZorText m_textProgress;
    private ZorText m_textDesc;
    private Slider m_bar;
    private Image m_imgChapter;

    public void Init(CSXiaKeRoadValueConfigEntry cfg)
    {
        var earned = XiaKeRoadDataMgr.Instance.GetEarned(cfg.LevelID);
        // A level without a table row leaves the chapter null, and the place is then an empty
        // string.
        var chapter = LevelCfgMgr.Instance.GetLevelCfg(cfg.LevelID) is { } level ? LevelCfgMgr.Instance.GetChapterCfg(level.ChapterID) : null;
        var place = chapter is null ? "" : $"{chapter.Name} · {UICommonCfg.GetLevelDifficultName((LevelDifficultType)chapter.Difficult)}";
        UICommonCfg.SetSprite(m_imgChapter, chapter?.IconName[0]);
        m_textDesc.Text = G.R(TextDefine.ID_LABEL_XIAYIROAD_PASS_ROAD_VAL, place, cfg.PassValue);
        m_textProgress.Text = $"{earned}/{cfg.ValueMax}";
        // The cast keeps the fraction: 30 of 120 gives 0.25. A maximum of 0 gives an empty bar
        // instead of a division by zero.
        m_bar.Value = cfg.ValueMax > 0 ? (float)earned / cfg.ValueMax : 0;
    }
}
