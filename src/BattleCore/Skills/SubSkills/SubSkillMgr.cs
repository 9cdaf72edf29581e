using ZorGame;

namespace BattleCore;

/// <summary>An actor's main skill with the effects of its weapon and its sub-skills.</summary>
public sealed class SubSkillMgr(SkillCaster caster)
{
    /// <summary>In the order of their first addition, with the number of stacks.</summary>
    private readonly List<(uint SubSkillId, int StackNum)> m_subSkillList = [];
    private uint m_mainSkillId;
    private int m_mainSkillDispId;
    private string m_mainBulletPath = "";
    private string m_mainHitPath = "";

    /// <summary>Null while the main skill is unchanged and uses the shared data.</summary>
    private SkillDispData? m_mainSkillDisp;

    /// <summary>Sets the main skill. The paths are the effects of the weapon's bullet and its hits; empty: the skill's own.</summary>
    public void SetMainSkillId(uint mainSkillId, string mainBulletPath, string mainHitPath)
    {
        m_mainSkillId = mainSkillId;
        m_mainBulletPath = mainBulletPath;
        m_mainHitPath = mainHitPath;
        m_mainSkillDisp = null;
        m_mainSkillDispId = SkillConfigMgr.Instance.GetSkillDispIdBySkillId(mainSkillId);
        ApplyAllSubSkill();
    }

    /// <summary>Takes effect with <see cref="ApplyAllSubSkill"/>.</summary>
    public void AddSubSkillId(uint subSkillId)
    {
        var index = IndexOf(subSkillId);
        if (index < 0)
            m_subSkillList.Add((subSkillId, 1));
        else
            m_subSkillList[index] = (subSkillId, m_subSkillList[index].StackNum + 1);
    }

    /// <inheritdoc cref="AddSubSkillId"/>
    public void LoseSubSkill(uint subSkillId)
    {
        var index = IndexOf(subSkillId);
        if (index < 0)
            return;

        var stackNum = m_subSkillList[index].StackNum - 1;
        if (stackNum < 1)
            m_subSkillList.RemoveAt(index);
        else
            m_subSkillList[index] = (subSkillId, stackNum);
    }

    /// <summary>Rebuilds the main skill's display data. Running casts keep the old data.</summary>
    public void ApplyAllSubSkill()
    {
        var hadCopy = m_mainSkillDisp is not null;
        m_mainSkillDisp = null;
        if (m_mainSkillId == 0)
            return;

        if (m_subSkillList.Count == 0 && m_mainBulletPath.Length == 0)
        {
            if (hadCopy)
                caster.ReloadSkillDisp(m_mainSkillId);

            return;
        }

        if (SkillDispConfigMgr.Instance.GetSkillDispData(m_mainSkillDispId) is not { } main)
        {
            BLogger.EditorFatal("Invalid main skilldisp: {0}", m_mainSkillDispId);
            return;
        }

        var copy = new SkillDispData();
        SkillDispMerge.CloneSkillDisp(copy, main, m_mainBulletPath, m_mainHitPath);
        foreach ((var subSkillId, var stackNum) in m_subSkillList)
            SkillDispMerge.MergeDispData(copy, subSkillId, stackNum, subSkillDisp: null);

        m_mainSkillDisp = copy;
        caster.ReloadSkillDisp(m_mainSkillId);
    }

    /// <summary>Returns the changed data of the main skill. Null for other skills, and while the main skill is unchanged.</summary>
    public SkillDispData? TryGetMainDispData(int dispId) => dispId == m_mainSkillDispId ? m_mainSkillDisp : null;

    private int IndexOf(uint subSkillId) => m_subSkillList.FindIndex(data => data.SubSkillId == subSkillId);
}
