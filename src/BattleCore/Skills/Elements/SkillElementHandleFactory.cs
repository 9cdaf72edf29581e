/*
 * Build wraps the elements of a cast's display data in the handle type for their kind and
 * registers them with the play data. It works in two passes: first all handles are created and
 * added, then each one in the list is initialised, so OnInit can rely on a complete list.
 * Animations come first and only for active skills. An element whose condition fails gets no
 * handle at all.
 */
namespace BattleCore;

/// <summary>Creates the elements that a cast's timeline starts. They run in the order of their creation.</summary>
internal static class SkillElementHandleFactory
{
    public static void Build(SkillPlayData play)
    {
        // The display data must be set before this call; m_baseConfig is needed as soon as there
        // is one handle to initialise.
        var disp = play.m_dispData!;
        if (play.m_skillType == SkillType.ACTIVE_SKILL)
            AddAnimations(play, disp.m_allElemAnimation);

        // The sequence of these calls matters, not just their presence: moving one changes which
        // of two elements goes first when both start together. Buffs, for instance, are created
        // before summons.
        Add(play, disp.m_allRuleEvent, static elem => new SkillRuleEventHandle(elem));
        Add(play, disp.m_allElemShootPoint, static elem => new SkillShootPointHandle(elem));
        Add(play, disp.m_allElemBullet, static elem => new SkillBulletHandle(elem));
        Add(play, disp.m_allElemTranslate, static elem => new SkillTranslateHandle(elem));
        Add(play, disp.m_allElemBuff, static elem => new SkillBuffHandle(elem));
        Add(play, disp.m_allElemRotate, static elem => new SkillRotateHandle(elem));
        Add(play, disp.m_allElemSummonNpc, static elem => new SkillSummonNpcHandle(elem));
        Add(play, disp.m_allElemSummonDropItem, static elem => new SkillSummonDropItemHandle(elem));
        Add(play, disp.m_allElemLightChain, static elem => new SkillLightChainHandle(elem));
        Add(play, disp.m_allElemEffect, static elem => new SkillEffectHandle(elem));
        Add(play, disp.m_allElemLineEffect, static elem => new SkillLineEffectHandle(elem));
        Add(play, disp.m_allElemSound, static elem => new SkillSoundHandle(elem));
        Add(play, disp.m_allElemClear, static elem => new SkillClearHandle(elem));

        // Init also allocates the handle's id, so the ids follow the order of this list.
        foreach (var handle in play.m_handleList)
            handle.Init(play, play.m_baseConfig!.AttrDamageData);
    }

    private static void AddAnimations(SkillPlayData play, SkillElemAnimation[]? elements)
    {
        foreach (var elem in elements ?? [])
        {
            if (!SkillCaster.CheckElementCondition(elem))
                continue;

            var handle = new SkillAnimationHandle(elem);
            // Only a handle that the play data accepted may become m_animHandle. With several such
            // animations the last one wins; prepare animations never count.
            if (play.AddElementHandle(handle) && !elem.m_prepareAnim)
                play.m_animHandle = handle;
        }
    }

    private static void Add<T>(SkillPlayData play, T[]? elements, Func<T, SkillElementHandle> create) where T : SkillElemData
    {
        // A missing array counts as an empty one, so display data may leave out any kind of
        // element.
        foreach (var elem in elements ?? [])
        {
            if (SkillCaster.CheckElementCondition(elem))
                play.AddElementHandle(create(elem));
        }
    }
}
