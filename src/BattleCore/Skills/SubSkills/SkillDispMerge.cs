/*
 * Builds the display data of a main skill that has been changed by its weapon and sub-skills.
 * CloneSkillDisp comes first and fills an empty SkillDispData with copied elements, then
 * MergeDispData is called once for each sub-skill and appends to the same object. Each merge has
 * two steps: MergeSkillDisp adds whole elements, then SkillBulletMerge applies the attributes for
 * the stack count. The class holds no state, so the result depends on the order of the calls, and
 * elements of sub-skills merged earlier stand before those merged later.
 */
using ZorGame;

namespace BattleCore;

/// <summary>Merges sub-skills into a copy of the main skill's display data.</summary>
public static class SkillDispMerge
{
    /// <summary>Copies the display data. The paths, if not empty, replace the effects of the bullet and its hits by those of the weapon.</summary>
    public static void CloneSkillDisp(SkillDispData dispData, SkillDispData src, string mainBulletPath, string mainHitPath)
    {
        // Replaces the arrays of dispData, so anything merged into them before this call is lost.
        // An empty source array becomes null.
        dispData.m_allElemAnimation = CloneArray(src.m_allElemAnimation);
        dispData.m_allRuleEvent = CloneArray(src.m_allRuleEvent);
        dispData.m_allElemEffect = CloneArray(src.m_allElemEffect);
        dispData.m_allElemShootPoint = CloneArray(src.m_allElemShootPoint);
        dispData.m_allElemBullet = CloneArray(src.m_allElemBullet);
        dispData.m_allElemLineEffect = CloneArray(src.m_allElemLineEffect);
        dispData.m_allElemLightChain = CloneArray(src.m_allElemLightChain);
        dispData.m_allElemTranslate = CloneArray(src.m_allElemTranslate);
        dispData.m_allElemBuff = CloneArray(src.m_allElemBuff);
        dispData.m_allElemClear = CloneArray(src.m_allElemClear);
        dispData.m_allElemShakeCamera = CloneArray(src.m_allElemShakeCamera);
        dispData.m_allElemSound = CloneArray(src.m_allElemSound);
        dispData.m_allElemSummonNpc = CloneArray(src.m_allElemSummonNpc);
        dispData.m_allElemSummonDropItem = CloneArray(src.m_allElemSummonDropItem);

        // Must follow the cloning, because it changes the elements that the arrays of dispData
        // hold now, not those of src.
        if (mainBulletPath.Length > 0)
            SetBulletPath(dispData.m_allElemBullet, mainBulletPath);

        if (mainHitPath.Length > 0)
            SetHitEffectPath(dispData.m_allElemEffect, mainHitPath);
    }

    /// <summary>Adds a sub-skill's elements and changes for its number of stacks.</summary>
    public static void MergeDispData(SkillDispData dispData, uint subSkillId, int stackNum, SkillDispData? subSkillDisp)
    {
        // Each failed lookup logs an error and leaves dispData as it was, so one bad sub-skill
        // doesn't stop the others from being merged. A subSkillDisp given by the caller takes the
        // place of the lookup by SkillDispID, but both configs must still exist.
        if (SkillConfigMgr.Instance.GetSubSkillConfig(subSkillId) is not { } config)
            BLogger.EditorFatal("invalid sub skill config: {0}", subSkillId);
        else if (SkillConfigMgr.Instance.GetSubSkillAttrConfig(subSkillId, stackNum) is not { } subAttr)
            BLogger.EditorFatal("invalid sub skill attr: {0}", subSkillId);
        else if ((subSkillDisp ?? SkillDispConfigMgr.Instance.GetSkillDispData(config.SkillDispID)) is { } disp)
            MergeDispData(dispData, subAttr, disp);
        else
            BLogger.EditorFatal("invalid sub skill dispId: {0}, skillId:{1}", config.SkillDispID, subSkillId);
    }

    public static void MergeDispData(SkillDispData dispData, SubSkillAttrConfig subAttr, SkillDispData subSkillDisp)
    {
        // The elements are added first, so the bullet merge already finds the sub-skill's own
        // bullets in dispData.
        MergeSkillDisp(dispData, subSkillDisp);
        SkillBulletMerge.Merge(dispData, subAttr, subSkillDisp.m_allSubElemBullet);
    }

    /// <summary>Adds copies of the elements that are marked as additions.</summary>
    public static void MergeSkillDisp(SkillDispData dispData, SkillDispData src)
    {
        // Each result is assigned back, because MergeArray returns a new array when it has
        // something to read and doesn't change the old one.
        dispData.m_allRuleEvent = MergeArray(src.m_allRuleEvent, dispData.m_allRuleEvent);
        dispData.m_allElemEffect = MergeArray(src.m_allElemEffect, dispData.m_allElemEffect);
        dispData.m_allElemShootPoint = MergeArray(src.m_allElemShootPoint, dispData.m_allElemShootPoint);
        dispData.m_allElemBullet = MergeArray(src.m_allElemBullet, dispData.m_allElemBullet);
        dispData.m_allElemLineEffect = MergeArray(src.m_allElemLineEffect, dispData.m_allElemLineEffect);
        dispData.m_allElemLightChain = MergeArray(src.m_allElemLightChain, dispData.m_allElemLightChain);
        dispData.m_allElemTranslate = MergeArray(src.m_allElemTranslate, dispData.m_allElemTranslate);
        dispData.m_allElemBuff = MergeArray(src.m_allElemBuff, dispData.m_allElemBuff);
        dispData.m_allElemClear = MergeArray(src.m_allElemClear, dispData.m_allElemClear);
        dispData.m_allElemShakeCamera = MergeArray(src.m_allElemShakeCamera, dispData.m_allElemShakeCamera);
        dispData.m_allElemSound = MergeArray(src.m_allElemSound, dispData.m_allElemSound);
        dispData.m_allElemSummonNpc = MergeArray(src.m_allElemSummonNpc, dispData.m_allElemSummonNpc);
        dispData.m_allElemSummonDropItem = MergeArray(src.m_allElemSummonDropItem, dispData.m_allElemSummonDropItem);
        dispData.m_allElemRotate = MergeArray(src.m_allElemRotate, dispData.m_allElemRotate);
    }

    private static T[]? CloneArray<T>(T[]? src) where T : SkillElemData, new()
    {
        // Null stands for "no elements" here; MergeArray and the path setters accept it.
        if (src is not { Length: > 0 })
            return null;

        var copies = Array.ConvertAll(src, CloneElement);
        // Marks the elements that come from the main skill. MergeArray doesn't set this flag on
        // the elements it adds.
        foreach (var copy in copies)
            copy.m_isMasterElement = true;

        return copies;
    }

    /// <summary>
    /// A negative m_elemIndex marks an addition. With three elements in dest and source indexes -1,
    /// 2 and -1, the result has five: the three old ones in their order, then copies of the first
    /// and third source elements. The element with index 2 is skipped. An empty src returns dest
    /// itself, which can be null.
    /// </summary>
    private static T[]? MergeArray<T>(T[]? src, T[]? dest) where T : SkillElemData, new() =>
        src is { Length: > 0 } ? [.. dest ?? [], .. src.Where(elem => elem.m_elemIndex < 0).Select(CloneElement)] : dest;

    /// <summary>
    /// Creates the element by its static type T and lets its Clone method take over the values of
    /// src.
    /// </summary>
    internal static T CloneElement<T>(T src) where T : SkillElemData, new()
    {
        var copy = new T();
        copy.Clone(src);
        return copy;
    }

    /// <summary>Replaces the effect of the first bullet element only.</summary>
    private static void SetBulletPath(SkillElemBullet[]? listBullet, string bulletPath)
    {
        // The pattern also fails for a null or empty array and for a null first element, and then
        // nothing is changed.
        if (listBullet is [SkillElemBullet first, ..])
            first.m_bulletData.m_bulletEffect.m_prefabPath = bulletPath;
    }

    /// <summary>
    /// Unlike the bullet path, this one goes to all effect elements in the list.
    /// </summary>
    private static void SetHitEffectPath(SkillElemEffect[]? listEffect, string hitEffectPath)
    {
        foreach (var effect in listEffect ?? [])
            effect.m_effectInfo.m_prefabPath = hitEffectPath;
    }
}
