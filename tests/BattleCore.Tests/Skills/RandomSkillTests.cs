/*
 * Checks how a level offers random skills and how the hero learns them. A test requests an offer
 * from LevelRandomSkillCtrl, reads it from Offers, confirms the choice with one of the Check
 * methods and then teaches the skill through the hero's RandomSkillCmpt in a separate step. Offers
 * travel as visual events of the level to OfferView, which collects them. The controller and the
 * component share the hero's progress: what he has learned decides what is offered next.
 */
namespace BattleCore.Tests;

public sealed class RandomSkillTests : IDisposable
{
    private const ulong c_role = 1;

    private readonly TestBattle m_battle;
    private readonly PlayerEntity m_hero;
    private readonly LevelRandomSkillCtrl m_ctrl;
    private readonly OfferView m_view = new();

    public RandomSkillTests()
    {
        m_battle = new TestBattle(level: context =>
        {
            // The view is registered before the level is created, so that the level finds it as
            // its visual.
            context.visualFactory.RegVisualFactory(EntityTypeDefine.BattleLevelLogic, (_, level) => m_view.Of(level), (_, _) => { });
            return new SkillLevel(context);
        });
        m_hero = m_battle.AddPlayer(c_role);
        m_ctrl = new LevelRandomSkillCtrl(m_battle.Context.logic!);
        m_ctrl.Init(TestTables.SkillPool, TestTables.SupplyPool);
        m_battle.RunTo(1);
    }

    /// <summary>Offers that were shown to the player.</summary>
    private List<object> Offers
    {
        get
        {
            // Visual events wait in a queue; without the flush, offers made since the last one
            // would be missing. The list returned is the live one, not a copy.
            m_battle.Context.logic!.FlushVisualEvent();
            return m_view.Offers;
        }
    }

    private RandomSkillCmpt Skills => m_hero.RandomSkillCmpt!;

    public void Dispose() => m_battle.Dispose();

    [Fact]
    public void Skill_offers_are_made_one_at_a_time()
    {
        RequestOffer();
        // The second request must wait, so only one offer is shown until the first is answered.
        RequestOffer();
        var first = Assert.IsType<LevelEventParam>(Assert.Single(Offers));
        // The two weapons may come in either order and are sorted for the comparison; the herb has
        // the fixed third place.
        Assert.Equal([TestTables.Sword, TestTables.Ring], first.SkillList.Take(2).Select(id => (uint)id).Order());
        Assert.Equal((int)TestTables.Herb, first.SkillList[2]);

        // An unanswered offer is repeated after a second.
        m_battle.RunTo(33);
        m_ctrl.OnUpdate();
        // The same offer is shown again with its GID unchanged, so an answer to either showing
        // fits.
        Assert.Equal([first, first], Offers);

        // A skill that wasn't offered and a wrong GID are refused. Neither may use up the offer,
        // although remove is true, because the correct answer after them must still count.
        Assert.False(m_ctrl.CheckSkillEvent(c_role, first.GID, 999, remove: true));
        Assert.False(m_ctrl.CheckSkillEvent(c_role, first.GID + 1, first.SkillList[0], remove: true));
        Assert.True(m_ctrl.CheckSkillEvent(c_role, first.GID, first.SkillList[0], remove: true));
        // Turns the request that was waiting into an offer with the next GID. The answered GID
        // can't be used a second time.
        m_ctrl.CheckWaitingList(c_role);
        Assert.Equal(first.GID + 1, Assert.IsType<LevelEventParam>(Offers[^1]).GID);
        Assert.False(m_ctrl.CheckSkillEvent(c_role, first.GID, first.SkillList[0], remove: true));
    }

    [Fact]
    public void Boxes_upgrade_learned_skills_first_and_super_weapons_are_offered_first()
    {
        Assert.True(Skills.ProcessLibrarySkill(TestTables.Sword, forceCalcByClient: false));
        m_ctrl.RequestRandomSkill(c_role, new RandomSkillParam(RandomSkillEventType.RandomSkillBox, 2));
        var box = Assert.IsType<LevelBoxEventParam>(Offers[^1]);
        // The sword is already learned, so its upgrade comes before the new ring.
        Assert.Equal([(int)TestTables.Sword, (int)TestTables.Ring], box.WillLearnSkillList);
        Assert.True(m_ctrl.CheckBoxSkillEvent(c_role, box.GID, true, out var granted));
        // The check only returns what the box grants. Learning it brings the sword to its highest
        // level, 2, and the ring to 1, after which the storm is offered.
        granted.ForEach(id => Skills.ProcessLibrarySkill((uint)id, forceCalcByClient: false));

        RequestOffer();
        Assert.Equal((int)TestTables.Storm, Assert.IsType<LevelEventParam>(Offers[^1]).SkillList[0]);

        // The storm replaces the sword permanently.
        Assert.True(Skills.ProcessLibrarySkill(TestTables.Storm, forceCalcByClient: false));
        Assert.Equal([(TestTables.Ring, 1), (TestTables.Storm, 1)], Skills.GetLevelCacheSkill().Select(skill => (skill.SkillID, skill.SkillLv)));
        // The sword must also leave the controller's library, or it could be offered again beside
        // the storm.
        Assert.DoesNotContain(m_ctrl.GetPlayerSkillLibraryList(c_role), entry => entry.RandomSkillLibraryId == TestTables.Sword);
    }

    [Fact]
    public void A_box_contains_a_super_weapon_only_once()
    {
        // Replaces the pool given in the constructor, so the box can draw only from this one and
        // the supplies.
        m_ctrl.ReInit(TestTables.BladePool);
        Skills.ProcessLibrarySkill(TestTables.Blade, forceCalcByClient: false);
        m_ctrl.RequestRandomSkill(c_role, new RandomSkillParam(RandomSkillEventType.RandomSkillBox, 2));
        // The box has two places. The second goes to the herb instead of naming the blade again.
        Assert.Equal([(int)TestTables.Blade, (int)TestTables.Herb], Assert.IsType<LevelBoxEventParam>(Offers[^1]).WillLearnSkillList);
    }

    [Fact]
    public void A_learned_skill_stops_at_death_and_returns_with_the_revival()
    {
        Skills.ProcessLibrarySkill(TestTables.Sword, forceCalcByClient: false);
        Skills.ProcessLibrarySkill(TestTables.Sword, forceCalcByClient: false);
        // The sword has two levels, so a third time is refused. Level 1 plays skill 101 and level
        // 2 plays 102, and the upgrade ends the lower one.
        Assert.False(Skills.ProcessLibrarySkill(TestTables.Sword, forceCalcByClient: false));
        Assert.Equal((false, true), (IsPlayed(101), IsPlayed(102)));

        TestBattle.Hit(m_hero, 1000);
        m_battle.RunTo(3);
        // Death sets the running level to 0, but the player's own record keeps 2. The revival
        // restores the skill from that record without learning it again.
        Assert.Equal((false, 0, 2), (IsPlayed(102), Skills.GetSkillLv(TestTables.Sword), Skills.GetPlayerSkillLevel(TestTables.Sword)));

        m_battle.Context.logic!.RelivePlayer(m_hero, FP.One, 0);
        Assert.Equal((true, 2), (IsPlayed(102), Skills.GetSkillLv(TestTables.Sword)));
        // Damage is reported under the played skill, 102, and added up under the library skill it
        // belongs to.
        Assert.True(Skills.AddSkillDamgeByDamageSource(new SkillImpactSource { m_skillId = 102 }, 7));
        Assert.Equal(7, Skills.GetSkillDamageByRandom(TestTables.Sword));

        bool IsPlayed(uint skillId) => m_hero.SkillCaster!.CheckAttachSkillExist(skillId);
    }

    [Fact]
    public void A_starting_set_contains_only_learnable_skills()
    {
        var set = m_ctrl.SpecialLevelRandomSkillParam(c_role, 3, entry => entry.LevelUpRandomWeight, needSupplySkill: false).SkillList;

        // The first one is the weapon's skill.
        var drawn = set.Skip(1).ToList();
        // The 3 is a sum of levels, not a number of skills: the sword at level 2 and another skill
        // at level 1 are enough. The sword may reach 2, the others only 1.
        Assert.Equal(3, drawn.Sum(skill => skill.SkillLv));
        Assert.All(drawn, skill => Assert.InRange(skill.SkillLv, 1, skill.SkillID == TestTables.Sword ? 2 : 1));
    }

    private void RequestOffer() => m_ctrl.RequestRandomSkill(c_role, new RandomSkillParam(RandomSkillEventType.RandomSkillNormal));

    private sealed class OfferView : IEntityVisual
    {
        private Entity m_level = null!;

        public List<object> Offers { get; } = [];

        public OfferView Of(Entity level)
        {
            m_level = level;
            return this;
        }

        public void OnEntityEvent(EntityVisualEvent eventId)
        {
            // The level sends other events too; only the two kinds of offer are kept. They are
            // stored by reference, so a repeated offer can be compared with the first.
            if (m_level.EventParam.m_currEventParam is LevelEventParam or LevelBoxEventParam)
                Offers.Add(m_level.EventParam.m_currEventParam);
        }
    }

    private sealed class SkillLevel(BattleContext context) : BattleLevelLogic(context)
    {
        /// <summary>
        /// Allows three skills of the attack type and none of the others.
        /// </summary>
        public override int GetMaxLearnSkillCount(uint type) => type == (uint)RandomSkillClasifyType.RandomSkillFuncATKType ? 3 : 0;
    }
}
