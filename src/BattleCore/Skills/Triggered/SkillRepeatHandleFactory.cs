/*
 * Turns the element arrays of a skill's SkillDispData into handles and gives them to its
 * SkillRepeatPlayData. Each Add call covers one array and wraps the elements that pass
 * CheckElementCondition. Build has to run before SkillRepeatPlayData.Init, which initialises the
 * handles that have been added by then.
 */
namespace BattleCore;

/// <summary>Creates a skill's triggered elements. They react in the order of their creation.</summary>
internal static class SkillRepeatHandleFactory
{
    public static void Build(SkillRepeatPlayData playData, SkillDispData disp)
    {
        // Moving a line changes which element reacts first when several wait for the same event,
        // since the handles are listed in the order of these calls.
        Add(playData, disp.m_allRuleEvent, static elem => new SkillRepeatRuleEventHandle(elem));
        Add(playData, disp.m_allElemShootPoint, static elem => new SkillRepeatShootPointHandle(elem));
        Add(playData, disp.m_allElemAnimation, static elem => new SkillRepeatAnimationHandle(elem));
        Add(playData, disp.m_allElemBullet, static elem => new SkillRepeatBulletHandle(elem));
        Add(playData, disp.m_allElemTranslate, static elem => new SkillRepeatTranslateHandle(elem));
        Add(playData, disp.m_allElemBuff, static elem => new SkillRepeatBuffHandle(elem));
        Add(playData, disp.m_allElemSound, static elem => new SkillRepeatSoundHandle(elem));
        Add(playData, disp.m_allElemEffect, static elem => new SkillRepeatEffectHandle(elem));
        Add(playData, disp.m_allElemSummonNpc, static elem => new SkillRepeatSummonNpcHandle(elem));
        Add(playData, disp.m_allElemSummonDropItem, static elem => new SkillRepeatSummonDropItemHandle(elem));
        Add(playData, disp.m_allElemLightChain, static elem => new SkillRepeatLightChainHandle(elem));
        Add(playData, disp.m_allElemClear, static elem => new SkillRepeatClearHandle(elem));
        Add(playData, disp.m_AllElemHideObj, static elem => new SkillRepeatHideObjHandle(elem));
    }

    private static void Add<T>(SkillRepeatPlayData playData, T[]? elements, Func<T, SkillElementRepeatHandle> create) where T : SkillElemData
    {
        // A null array counts as empty.
        foreach (var elem in elements ?? [])
        {
            // Elements of type TriggerTypeRange get no handle here.
            if (SkillRepeatMgr.CheckElementCondition(elem))
                playData.AddElementHandle(create(elem));
        }
    }
}
