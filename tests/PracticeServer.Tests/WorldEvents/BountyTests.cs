/*
 * Checks that the bonus which BountyRules gives a weak hero beside stronger mates never makes
 * growing a disadvantage. The local Fight builds an entry for three players, lets the rules fill
 * it and returns the first one's resulting attack and health, which the test compares for
 * neighbouring powers.
 */
using net;
using ResDef;

namespace PracticeServer.Tests.WorldEvents;

public class BountyTests
{
    private const int c_escort = 28101, c_mate = 10_000;
    private const ulong c_hero = 1;

    /// <summary>Attack and health are ten thousand times his power, so that rounding doesn't count.</summary>
    [Fact]
    public void A_weak_heros_bonus_never_shrinks_faster_than_he_grows()
    {
        var rules = RequestDispatcher.Features.OfType<BountyRules>().Single();
        // At power 5000 the plain attack is 50,000,000, and it must exceed 62,500,000, a bonus of
        // over 25 percent. At the mates' own power there must be none.
        Assert.True(Fight(c_mate / 2).Attack > c_mate / 2 * 1.25 * c_mate, "a weak hero gets no bonus");
        Assert.Equal(c_mate * c_mate, Fight(c_mate).Attack);
        var before = Fight(1000);
        for (var power = 1001; power < c_mate * 2; power++)
        {
            var now = Fight(power);
            Assert.True(now.Attack > before.Attack && now.Health > before.Health, $"who reaches a power of {power} gets weaker");
            before = now;
        }

        (double Attack, int Health) Fight(int power)
        {
            var entry = new CSNotifyEnterLevel { LevelID = c_escort };
            foreach (var fightValue in new[] { power, c_mate, c_mate })
            {
                var hero = entry.PlayerData.AddNew().PlayerData;
                // PlayerCnt is 1 after the first AddNew, so the hero gets the ID c_hero.
                hero.BaseData.RoleID = (ulong)entry.PlayerCnt;
                hero.BaseData.PlayerFightValue = fightValue;
                (hero.AttrData.Damage, hero.AttrData.MaxHP) = ((long)fightValue * c_mate, fightValue * c_mate);
            }

            rules.FillEntry(null!, entry);
            var (attributes, bounty) = (entry.PlayerData[0].PlayerData.AttrData, entry.JiangHuBiaoData);
            var buffs = bounty.CompensateBuffList.Where(static buff => buff.RoleID == c_hero);
            var bonus = buffs.Sum(static buff => Tables<BuffAttrConfig>.Get(row => row.BuffID == buff.CompensateBuffID).AttrData[0].Value);
            // The attack bonus comes as buffs and is applied here, whereas health is read as the
            // rules left it.
            return (attributes.Damage * (1.0 + bonus), attributes.MaxHP);
        }
    }
}
