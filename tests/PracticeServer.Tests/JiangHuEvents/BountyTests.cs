/*
 * Checks the bonus that the escort gives to a hero who is weaker than his two companions. Fight
 * builds an entry for three players, lets the rules change it and returns the attributes of the
 * first one.
 */
using net;

namespace PracticeServer.Tests.JiangHuEvents;

public class BountyTests
{
    private const int c_escort = 28101, c_mate = 10_000;

    /// <summary>Attack and health are ten thousand times his power, so that rounding doesn't count.</summary>
    [Fact]
    public void A_weak_heros_bonus_never_shrinks_faster_than_he_grows()
    {
        var rules = RequestDispatcher.Features.OfType<BountyRules>().Single();
        // At half their power his attack of 50,000,000 must grow to more than 62,500,000.
        Assert.True(Fight(c_mate / 2).Damage > c_mate / 2 * 1.25 * c_mate, "a weak hero gets no bonus");
        Assert.Equal(c_mate * c_mate, Fight(c_mate).Damage);
        var before = Fight(1000);
        // Compares neighbouring powers up to nearly twice that of the companions, so a drop at the
        // point where the bonus ends is found too.
        for (var power = 1001; power < c_mate * 2; power++)
        {
            var now = Fight(power);
            Assert.True(now.Damage > before.Damage && now.MaxHP > before.MaxHP, $"who reaches a power of {power} gets weaker");
            before = now;
        }

        CSActorBattleAttrData Fight(int power)
        {
            var entry = new CSNotifyEnterLevel { LevelID = c_escort };
            foreach (var fightValue in new[] { power, c_mate, c_mate })
            {
                var hero = entry.PlayerData[entry.PlayerCnt++].PlayerData;
                hero.BaseData.PlayerFightValue = fightValue;
                (hero.AttrData.Damage, hero.AttrData.MaxHP) = ((long)fightValue * c_mate, fightValue * c_mate);
            }

            rules.FillEntry(null!, entry);
            return entry.PlayerData[0].PlayerData.AttrData;
        }
    }
}
