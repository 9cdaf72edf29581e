/*
 * Shows a machine and a skill for one seat, either the player's own or a teammate's. ShowOwn reads
 * the player's current choice and makes both tiles open their selection windows, while ShowMate
 * resolves the teammate's IDs through the config tables and binds no clicks. Both draw the machine
 * through ShowMachine.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The machine and the skill that a hero takes to the god tree.</summary>
public sealed class GodTreeGearItem : UIEventItem<GodTreeGearItem>
{
    /// <summary>Quality whose frame all skills have.</summary>
    private const int c_skillQuality = (int)ColorQuality.COLOR_LAN;

    [Child] private GodTreeTile m_buildItem, m_skillItem;
    [Child] private ShenJiFigure m_figure;
    private SceneObject m_goGround;

    public void ShowOwn()
    {
        var own = ShenJiDataMgr.Instance.GetShenJiData(GodTreeDataMgr.Instance.GetCurWarShenJiId());
        ShowMachine(own?.ModelID ?? 0, own?.UiIcon, own?.Quality ?? 0, static () => GameEvent.Get<IGodTreeUI>().ShowGodTreeShenJiSelectUI());
        m_skillItem.Init(
            SkillIcon(GodTreeDataMgr.Instance.GetCurWarSkillId()), c_skillQuality, static () => GameEvent.Get<IGodTreeUI>().ShowGodTreeSkillSelectUI());
        m_goGround.SetActive(true);
        // Both tiles stay visible even with nothing chosen, since tapping them is the way to
        // choose.
        m_buildItem.ShowInSeat(isShown: true, isOwn: true);
        m_skillItem.ShowInSeat(isShown: true, isOwn: true);
    }

    /// <param name="mate">Null for a free seat.</param>
    public void ShowMate(TeammateData? mate)
    {
        var refit = ShenJiCfgMgr.Instance.GetRefitCfg(mate?.ShenJi?.RefitID ?? 0);
        var machine = ShenJiCfgMgr.Instance.GetShenJiBaseCfg(mate?.ShenJi?.ShenJiID ?? 0);
        // The refit's model comes first, unless it is 0; then the base machine's is used. A refit
        // with model 0 on a machine with model 12 gives 12.
        var model = refit is { ModelID: not 0 } ? refit.ModelID : machine?.ModelID ?? 0;
        ShowMachine(model, refit?.RefitIcon ?? machine?.Icon, refit?.RefitQuality ?? 0, onClick: null);
        m_skillItem.Init(SkillIcon(mate?.SkillId ?? 0), c_skillQuality);
        m_goGround.SetActive(mate is not null);
        m_buildItem.ShowInSeat(machine is not null, isOwn: false);
        m_skillItem.ShowInSeat(mate is { SkillId: not 0 }, isOwn: false);
    }

    private static string? SkillIcon(uint skillId) => SkillConfigMgr.Instance.GetSkillBaseConfig(skillId)?.SkillIcon;

    private void ShowMachine(uint model, string? icon, int quality, Action? onClick)
    {
        // The icon stands in for a missing model, so the tile and the figure don't both show the
        // machine.
        m_buildItem.Init(model == 0 ? icon : null, quality, onClick);
        m_figure.ShowModel(model);
    }
}
