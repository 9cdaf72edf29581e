/*
 * Fills the pause window with the stage, the machines built in this battle and the skill in use,
 * read from GodTreeDataMgr whenever ShowProgress runs.
 */
using Engine;

namespace Q9Game;

/// <summary>Pause window of the god tree's battle, with the player's skill and the machines that he has built.</summary>
public sealed class GodTreePauseUI : BattlePauseUI
{
    [Child] private RowList<GodTreeTile> m_machines;
    private ZorText m_textLevelName, m_textName, m_textDesc;
    private Image m_imgSkillIcon;

    protected override void ShowProgress()
    {
        var data = GodTreeDataMgr.Instance;
        m_textLevelName.Text = data.CurEnterMapCfg is { } map ? G.R(TextDefine.ID_LABEL_GODTREE_STAGE, map.LevelNameInside, map.Difficult) : "";
        m_machines.SetItems(data.GetCurCreateShenJiData(), static (tile, tower) =>
        {
            // A tower of the form system takes its picture from the refit config. One without such
            // a config, like all other towers, is looked up among the player's own machines by the
            // same ID.
            if (tower.IsFormSys && ShenJiCfgMgr.Instance.GetRefitCfg(tower.ID) is { } refit)
                tile.Init(refit.RefitIcon, refit.RefitQuality);
            else if (ShenJiDataMgr.Instance.GetShenJiData(tower.ID) is { } own)
                tile.Init(own.UiIcon, own.Quality);
        });
        // This return must stay behind the stage and the machines, which are shown even when the
        // skill has no config.
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(data.GetCurWarSkillId()) is not { } skill)
            return;

        m_textName.Text = skill.SkillName;
        m_textDesc.Text = skill.SkillDesc;
        UICommonCfg.SetSprite(m_imgSkillIcon, skill.SkillIcon);
    }
}
