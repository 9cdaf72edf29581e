/*
 * Checks when a skill's rule events are raised. Each case sets up a rule, and a
 * SkillRuleEventHandle runs it in a real battle. The events reach the player's repeat trigger
 * manager, whose callbacks note the battle time in one list. The listeners and callbacks must be
 * in place before the handle starts, because the first event may come at once.
 */
namespace BattleCore.Tests;

public class SkillRuleEventHandleTests
{
    /// <summary>Rules with the seconds after the start at which they raise events.</summary>
    public static TheoryData<string, Action<SkillElemRuleEvent>, double[]> Rules => new()
    {
        {
            "three times, the first at once",
            elem =>
            {
                elem.m_eventType = SkillRuleEventType.RuleSelfTrigger;
                elem.m_selfTriggerEvent.m_loopType = SkillSelfTriggerLoopType.Loop;
                // The run lasts 7 seconds, so the count and not the end of the test stops the
                // events after the third.
                elem.m_selfTriggerEvent.m_tickCount = 3;
                elem.m_selfTriggerEvent.m_runWhenTrigger = true;
            },
            [0, 1, 2]
        },
        {
            "rarely, because of its cooldown",
            elem =>
            {
                elem.m_eventType = SkillRuleEventType.RuleSelfTrigger;
                elem.m_selfTriggerEvent.m_loopType = SkillSelfTriggerLoopType.Loop;
                // The events are 3 seconds apart. The next one would come at 8, after the handle
                // has been destroyed.
                elem.m_selfTriggerEvent.m_coolTime = 3;
            },
            [2, 5]
        },
        {
            "two bursts of three",
            elem =>
            {
                elem.m_eventType = SkillRuleEventType.RuleSelectRandomEnemy;
                var select = elem.m_selectRandomEnemy;
                select.m_loopType = SkillElemRuleLoopType.DoubleLayer;
                select.m_outerLayerCallCnt = 2;
                // The pause counts from the last event of a burst, not from its first: the first
                // burst ends at 1, so the second begins at 1 + 4 = 5.
                select.m_outerLayerDurTime = 4;
                (select.m_innerLayerCallCnt, select.m_innerLayerDurTime) = (3, FP.Half);
            },
            [0, 0.5, 1, 5, 5.5, 6]
        },
    };

    [Theory]
    [MemberData(nameof(Rules))]
    public void Rule_events_are_raised_at_the_expected_times(string what, Action<SkillElemRuleEvent> setUp, double[] expected)
    {
        using var shots = new BulletBattle();
        // The rule that selects a random enemy needs somebody to find.
        shots.AddTarget(0, 5);
        shots.Player.ActorData.AttrData.SelectTargetRangeIncrease = FP.Half; // Must not turn an unlimited search into a limited one.
        shots.RunFor(1);

        var start = shots.Battle.Context.time;
        var times = new List<double>();
        // Events can only fall on frames, so times are rounded to a tenth before they are
        // compared.
        void OnHit() => times.Add(Math.Round((shots.Battle.Context.time - start).AsFloat(), 1));
        var triggered = shots.Player.SkillCaster!.RepeatTriggerMgr;
        // Both callbacks feed the same list, so a case needn't say which kind of event its rule
        // raises.
        triggered.VisualInter.OnShootTarget = (_, _, _) => OnHit();
        triggered.VisualInter.OnSelfTrigger = (_, _) => OnHit();
        var config = SkillConfigMgr.Instance.GetSkillBaseConfig(TestTables.Strike)!;
        SkillElemEffect[] listeners = [CreateListener(SkillRepeatTriggleEvent.ShootEvent), CreateListener(SkillRepeatTriggleEvent.TriggerSelf)];
        triggered.CreateRepeatSkill(config.SkillID, 0, new SkillDispData { m_allElemEffect = listeners }, config);

        var elem = new SkillElemRuleEvent();
        setUp(elem);
        var handle = new SkillRuleEventHandle(elem);
        var play = new SkillPlayData { CasterActor = shots.Player, m_skillId = config.SkillID };
        handle.Init(play, config.AttrDamageData);
        handle.Start(play, SkillTriggleEvent.TimeEvent);
        shots.RunFor(7);
        handle.Destroy();
        // A destroyed handle must be silent. The cooldown case would raise its next event within
        // these two seconds, and the extra time would fail the comparison.
        shots.RunFor(2);
        Assert.Equal((what, string.Join(' ', expected)), (what, string.Join(' ', times)));
    }

    /// <summary>
    /// The nested initializer has no "new": it fills the m_triggleRepeat object that the element
    /// already holds.
    /// </summary>
    private static SkillElemEffect CreateListener(SkillRepeatTriggleEvent eventType) =>
        new() { m_triggerType = SkillElemTriggerType.TriggerTypeRepeat, m_triggleRepeat = { m_eventType = eventType } };
}
