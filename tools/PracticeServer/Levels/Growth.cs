using net;
using PracticeServer.Connections;
using PracticeServer.Items;
using PracticeServer.Login;
using PracticeServer.MainHall;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Levels;

/// <summary>A hero grows with what he lives through, and gets his breath back.</summary>
public static class Growth
{
    /// <summary>What a level adds to the fight value.</summary>
    private const uint c_fightValue = 20;

    public static void Learn(this Player player, uint exp)
    {
        var hero = player.Role.Base;
        hero.Exp += exp;
        var old = hero.Level;
        for (; LevelOf(hero) is { } level && hero.Exp >= level.Exp && Tables<PlayerExpConfig>.Rows.Exists(row => row.Level == hero.Level + 1); hero.Level++)
        {
            hero.Exp -= level.Exp;
            hero.FightVal += c_fightValue;
        }

        player.PushBase();
        if (hero.Level == old) return;
        player.Push<CSGuideFuncOpenedRes>(push => OpenRules.Tell(player, push));
        player.Push<CSNotifyRoleDataDirty>(push =>
        {
            push.RoleData.HaveAttrData = 1;
            player.Role.Tell(push.RoleData.AttrData);
        });
    }

    /// <summary>Gives back the stamina of the time since it was counted last.</summary>
    public static void Rest(this Player player)
    {
        var hero = player.Role.Base;
        var interval = Params.Of(FuncIdDef.StmaRecoveryInterval);
        var (points, most) = ((GameServer.Now - hero.LastAddStmaTime) / interval, LevelOf(hero)?.MaxStma ?? 0);
        if (points == 0) return;
        hero.LastAddStmaTime += points * interval;
        if (hero.Stma < most) hero.Stma = Math.Min(most, hero.Stma + points);
        player.PushBase();
    }

    private static PlayerExpConfig? LevelOf(CSRoleBaseData hero) => Tables<PlayerExpConfig>.Rows.Find(row => row.Level == hero.Level);
}
