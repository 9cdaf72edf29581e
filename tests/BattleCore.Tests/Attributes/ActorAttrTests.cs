/*
 * Checks the arithmetic of actor attributes: how impacts are combined, how whole numbers are
 * rounded and how current HP reacts to a new maximum. The first two tests work on bare attribute
 * data, the last one on a player in a battle.
 */
namespace BattleCore.Tests.Attributes;

public class ActorAttrTests
{
    [Fact]
    public void Percentages_within_one_refresh_add_up_and_those_of_two_multiply()
    {
        var attr = new ActorAttrData { MaxHP = 1000, Damage = 100 };
        var impact = new ActorAttrImpactMgr("one");
        impact.AddAttrImpact(ActorAttrDataType.MaxHp, ActorAttrAddType.SUM_PERCENT_VAL, FP.EN1);
        impact.AddAttrImpact(ActorAttrDataType.MaxHp, ActorAttrAddType.ABSOLUTE_VAL, 100);
        impact.AddAttrImpact(ActorAttrDataType.Damage, ActorAttrAddType.SUM_PERCENT_VAL, FP.Half);
        impact.AddAttrImpact(ActorAttrDataType.Damage, ActorAttrAddType.SUM_PERCENT_VAL, FP.Half);
        impact.RefreshFinalAttr(attr);
        // The absolute value is added before the percentage: (1000 + 100) * 1.1 = 1210. The two
        // halves are summed first: 100 * (1 + 0.5 + 0.5) = 200.
        Assert.Equal((1210, 200), (attr.MaxHP, attr.Damage));
        // A refresh starts from the current values and keeps the impacts, so the damage doubles
        // again from 200 to 400.
        impact.RefreshFinalAttr(attr);
        Assert.Equal(400, attr.Damage);
    }

    [Fact]
    public void Whole_attributes_are_rounded_down_and_unknown_ones_ignored()
    {
        var attr = new ActorAttrData { HpCount = 1 };
        // 1 + 0.9 = 1.9 is stored as 1.
        attr.CalImpact(new ActorAttrImpactData { m_dataType = ActorAttrDataType.HpCount, m_addType = ActorAttrAddType.ABSOLUTE_VAL, m_value = 9 * FP.EN1 });
        Assert.Equal(1, attr.HpCount);
        attr.SetAttr(ActorAttrDataType.MaxHp, -FP.Half);
        // Rounding goes down, not towards zero: -0.5 becomes -1.
        Assert.Equal(-1, attr.MaxHP);
        attr.SetAttr((ActorAttrDataType)52, 7);
        attr.SetAttr((ActorAttrDataType)999, 7);
        Assert.DoesNotContain((FP)7, attr.Values.ToArray());
    }

    /// <summary>A higher maximum raises HP by the same amount. A lower one only caps it.</summary>
    [Theory]
    [InlineData(150, 180, 230)]
    [InlineData(150, -100, 100)]
    [InlineData(150, -20, 150)]
    public void HP_follows_a_new_maximum(int hp, int change, int expected)
    {
        using var battle = new TestBattle();
        var data = battle.AddPlayer().ActorData;
        data.HP = hp;
        var impact = new ActorAttrImpactMgr("test");
        data.RegRuntimgAttrImpact(impact);
        impact.AddAttrImpact(ActorAttrDataType.MaxHp, ActorAttrAddType.ABSOLUTE_VAL, change);
        impact.SetDirty();
        // The player starts with a maximum of 200. A change of -100 caps 150 HP at 100, while -20
        // leaves a maximum of 180 and 150 HP untouched.
        Assert.Equal(200 + change, data.AttrData.MaxHP);
        Assert.Equal(expected == 230 ? hp + change : expected, data.HP);
    }
}
