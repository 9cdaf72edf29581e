namespace Q9Game;

/// <summary>A page that follows the retainers and the player's belongings while it is seen.</summary>
public abstract class MenKePage : GrowthPage
{
    protected static MenKeDataMgr Data => MenKeDataMgr.Instance;

    protected static IMenKe Event => GameEvent.Get<IMenKe>();

    protected override int[] Changes => [IMenKe_Event.UpdateMenKeData, IMenKe_Event.UpdateMenKeStationData, IMenKe_Event.MenKeRecordChange];
}
