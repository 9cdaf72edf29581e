using Engine;

namespace Q9Game;

/// <summary>The seats of the team, and under each the machine and the skill that its hero takes along. The player's own can be changed.</summary>
public sealed class GodTreeMakeTeamUI : UIWindowWidget
{
    [Child] private LevelPageMakeTeamUI m_seats;
    [Child] private RowList<GodTreeGearItem> m_gear;

    private static int SeatCount => ExperiencHellDataMgr.Instance.TeamBossPlayerNum;

    protected override void RegisterEvent() => WatchUIEvents(Refresh,
    [
        IGodTreeUI_Event.UpdateGodTreeBattleShenJi, IGodTreeUI_Event.UpdateGodTreeBattleSkill, IGodTreeUI_Event.UpdataGodTreeInfo,
        ITeamLogic_Event.OnTeamInfoChange, ICommUI_Event.OnActivityOpenChg,
    ]);

    protected override void OnCreate()
    {
        m_seats.IsAtGodTree = true;
        m_seats.SetSeatCount(SeatCount);
        Refresh();
    }

    private void Refresh()
    {
        var (own, mates) = TeamSys.Instance.GetSeats(SeatCount);
        m_gear.gameObject.Get<LineLayout>()!.Spacing = mates.Length > 2 ? 0 : LevelPageMakeTeamUI.PairGap;
        m_gear.SetItems(mates.Index(), (item, seat) =>
        {
            // Between two periods of the event the player can't choose his machine and skill.
            if (seat.Index != own)
                item.ShowMate(seat.Item);
            else if (GodTreeDataMgr.Instance.GodTreeIsStart())
                item.ShowOwn();
            else
                item.ShowMate(null);
        });
    }
}
