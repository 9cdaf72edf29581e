namespace BattleCore.Tests;

public class SkillRuleEventHandleTests
{
    /// <summary>The seconds after the start at which the caster's triggered elements hear of something.</summary>
    public static TheoryData<string, Action<SkillElemRuleEvent>, double[]> Rules => new()
    {
        {
            "three times, the first at once",
            elem => (elem.m_eventType, elem.m_selfTriggerEvent.m_loopType, elem.m_selfTriggerEvent.m_tickCount, elem.m_selfTriggerEvent.m_runWhenTrigger)
                = (SkillRuleEventType.RuleSelfTrigger, SkillSelfTriggerLoopType.Loop, 3, true),
            [0, 1, 2]
        },
        {
            "hardly ever, for its own rest",
            elem => (elem.m_eventType, elem.m_selfTriggerEvent.m_loopType, elem.m_selfTriggerEvent.m_coolTime)
                = (SkillRuleEventType.RuleSelfTrigger, SkillSelfTriggerLoopType.Loop, 3),
            [2, 5]
        },
        {
            "two bursts of three",
            elem =>
            {
                elem.m_eventType = SkillRuleEventType.RuleSelectRandomEnemy;
                SkillRuleEventSelectRandomEnemy select = elem.m_selectRandomEnemy;
                select.m_loopType = SkillElemRuleLoopType.DoubleLayer;
                select.m_outerLayerCallCnt = 2;
                select.m_outerLayerDurTime = 4;
                (select.m_innerLayerCallCnt, select.m_innerLayerDurTime) = (3, FP.Half);
            },
            [0, 0.5, 1, 5, 5.5, 6]
        },
    };

    [Theory]
    [MemberData(nameof(Rules))]
    public void A_rule_raises_events(string what, Action<SkillElemRuleEvent> setUp, double[] expected)
    {
        using var shots = new Shots();
        shots.AddTarget(0, 5);
        shots.Player.ActorData.AttrData.SelectTargetRangeIncrease = FP.Half; // a search without a limit stays one
        shots.Run(1);

        FP start = shots.Battle.Context.time;
        var times = new List<double>();
        void Hear() => times.Add(Math.Round((shots.Battle.Context.time - start).AsFloat(), 1));
        SkillRepeatMgr triggered = shots.Player.SkillCaster!.RepeatTriggerMgr;
        triggered.VisualInter.OnShootTarget = (_, _, _) => Hear();
        triggered.VisualInter.OnSelfTrigger = (_, _) => Hear();
        SkillBaseConfg config = SkillConfigMgr.Instance.GetSkillBaseConfig(TestTables.Strike)!;
        SkillElemEffect[] listeners = [Listener(SkillRepeatTriggleEvent.ShootEvent), Listener(SkillRepeatTriggleEvent.TriggerSelf)];
        triggered.CreateRepeatSkill(config.SkillID, 0, new SkillDispData { m_allElemEffect = listeners }, config);

        var elem = new SkillElemRuleEvent();
        setUp(elem);
        var handle = new SkillRuleEventHandle(elem);
        var play = new SkillPlayData { CasterActor = shots.Player, m_skillId = config.SkillID };
        handle.Init(play, config.AttrDamageData);
        handle.Start(play, SkillTriggleEvent.TimeEvent);
        shots.Run(7);
        handle.Destroy();
        shots.Run(2);
        Assert.Equal((what, string.Join(' ', expected)), (what, string.Join(' ', times)));
    }

    private static SkillElemEffect Listener(SkillRepeatTriggleEvent eventType) =>
        new() { m_triggerType = SkillElemTriggerType.TriggerTypeRepeat, m_triggleRepeat = { m_eventType = eventType } };
}
