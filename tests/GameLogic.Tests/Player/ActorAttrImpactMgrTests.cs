/*
 * Feeds bonuses into an ActorAttrImpactMgr and checks the list that CalculateAttr leaves in
 * listEffect, where bonuses of one attribute are merged.
 */
using Q9Game;
using ResDef;
using static ResDef.ActorAttrAddType;
using static ResDef.ActorAttrDataType;

namespace GameLogic.Tests.Player;

public class ActorAttrImpactMgrTests : PlayerTest
{
    private readonly ActorAttrImpactMgr m_impacts = new("");

    [Fact]
    public void Bonuses_of_one_kind_add_up_and_percentages_apply_to_fixed_amounts()
    {
        m_impacts.AddAttrImpact(MaxHp, ABSOLUTE_VAL, 60);
        m_impacts.AddAttrImpact(MaxHp, ABSOLUTE_VAL, 40);
        m_impacts.AddAttrImpact(MaxHp, SUM_PERCENT_VAL, 0.1f);
        m_impacts.AddAttrImpact(Damage, SUM_PERCENT_VAL, 0.3f);
        m_impacts.AddAttrImpact(MaxHp, MUL_PERCENT_VAL, 0.2f);
        m_impacts.AddAttrImpact(None, ABSOLUTE_VAL, 1);
        m_impacts.AddAttrImpact(new ResAttrImpactData { DataType = 3, AddType = 1, Value = 0.0005f });
        m_impacts.CalculateAttr();
        // The fixed 60 + 40 = 100 grows by the summed 10% to 110 and by the multiplied 20% to 132.
        // Damage has no fixed amount, so its percentage stays as it is. The None bonus and the
        // tiny one leave no entry of their own.
        Assert.Equal(
            [(MaxHp, ABSOLUTE_VAL, 132f), (Damage, SUM_PERCENT_VAL, 0.3f)],
            m_impacts.listEffect.Select(i => (i.m_dataType, i.m_addType, MathF.Round(i.m_value, 3))));
    }
}
