using net;
using ResDef;

namespace PracticeServer;

/// <summary>A bonus for winning a team battle beside a much weaker hero, a few times a day.</summary>
public sealed class MentorBonus : Feature
{
    /// <summary>Gives the bonus if it is due.</summary>
    public static Prize[] Reward(Player player, OpenBattle battle)
    {
        var today = player.Role.GetToday<LeadingDay>();
        var margin = 1 + Tables<FuncParamConfig>.Get(static row => row.FuncID == (int)FuncIdDef.LeadStudentFightValDiff).FuncVal;
        var hasLed = battle.Mates.Any(id => player.Server.FindRole(id)?.Base.FightVal * margin <= player.Role.Base.FightVal);
        if (!hasLed || today.Awards >= Params.Of(FuncIdDef.LeadStudentDailyMaxCount))
            return [];

        today.Awards++;
        var prize = Prize.Diamond(Params.Of(FuncIdDef.LeadStudentAwardCount));
        player.Give(prize);
        player.PushProgress();
        return [prize];
    }

    public static int AwardsToday(Role role) => role.GetToday<LeadingDay>().Awards;

    public override void FillRoleData(Role role, CSRoleData data) => data.LevelData.LeadStudentBootyCount = AwardsToday(role);

    private sealed class LeadingDay
    {
        public int Awards;
    }
}
