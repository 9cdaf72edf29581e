namespace Q9Game;

/// <summary>Base of the retainers' pages. Refreshes when the retainers, their stations or the player's belongings change.</summary>
public abstract class MenKePage : GrowthPage
{
    protected static MenKeDataMgr Data => MenKeDataMgr.Instance;

    protected static IMenKe Event => GameEvent.Get<IMenKe>();

    protected override int[] Events => [IMenKe_Event.UpdateMenKeData, IMenKe_Event.UpdateMenKeStationData, IMenKe_Event.MenKeRecordChange];
}
