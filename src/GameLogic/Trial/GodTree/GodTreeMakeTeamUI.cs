using ResDef;

namespace Q9Game;

/// <summary>The seats of the team, and under each the machine and the skill that its hero takes along. The player's own can be changed.</summary>
public sealed class GodTreeMakeTeamUI : UIWindowWidget
{
    private const int c_skillQuality = (int)ColorQuality.COLOR_LAN;

    [Child] private LevelPageMakeTeamUI m_seats;
    [Child] private GodTreeTile m_buildItem1, m_skillItem1, m_buildItem2, m_skillItem2;

    protected override void RegisterEvent() =>
        WatchUIEvents(Refresh, IGodTreeUI_Event.UpdateGodTreeBattleShenJi, IGodTreeUI_Event.UpdateGodTreeBattleSkill, ITeamLogic_Event.OnTeamInfoChange);

    protected override void OnCreate()
    {
        m_seats.IsAtGodTree = true;
        m_seats.SetSeatCount(2);
        Refresh();
    }

    private static string? SkillIcon(uint skillId) => SkillConfigMgr.Instance.GetSkillBaseConfig(skillId)?.SkillIcon;

    private static void ShowOwn(GodTreeTile machine, GodTreeTile skill)
    {
        var own = ShenJiDataMgr.Instance.GetShenJiData(GodTreeDataMgr.Instance.GetCurWarShenJiId());
        machine.Init(own?.UiIcon, own?.Quality ?? 0, static () => GameEvent.Get<IGodTreeUI>().ShowGodTreeShenJiSelectUI());
        skill.Init(SkillIcon(GodTreeDataMgr.Instance.GetCurWarSkillId()), c_skillQuality, static () => GameEvent.Get<IGodTreeUI>().ShowGodTreeSkillSelectUI());
        machine.ShowInSeat(true, isOwn: true);
        skill.ShowInSeat(true, isOwn: true);
    }

    private static void ShowMate(GodTreeTile machine, GodTreeTile skill, TeammateData? mate)
    {
        var refit = ShenJiCfgMgr.Instance.GetRefitCfg(mate?.ShenJi?.RefitID ?? 0);
        var (machineIcon, skillIcon) = (refit?.RefitIcon ?? ShenJiCfgMgr.Instance.GetShenJiBaseCfg(mate?.ShenJi?.ShenJiID ?? 0)?.Icon, SkillIcon(mate?.SkillId ?? 0));
        machine.Init(machineIcon, refit?.RefitQuality ?? 0);
        skill.Init(skillIcon, c_skillQuality);
        machine.ShowInSeat(machineIcon is not null, isOwn: false);
        skill.ShowInSeat(skillIcon is not null, isOwn: false);
    }

    private void Refresh()
    {
        var (isFirst, mate) = (TeamSys.Instance.IsLeading, TeamSys.Instance.GetTeammateDatas().FirstOrDefault());
        ShowOwn(isFirst ? m_buildItem1 : m_buildItem2, isFirst ? m_skillItem1 : m_skillItem2);
        ShowMate(isFirst ? m_buildItem2 : m_buildItem1, isFirst ? m_skillItem2 : m_skillItem1, mate);
    }
}
