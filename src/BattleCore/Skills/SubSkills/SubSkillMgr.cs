using ZorGame;

namespace BattleCore;

/// <summary>An actor's main skill with the look that its weapon gives it and the sub-skills that he has picked up.</summary>
public sealed class SubSkillMgr(SkillCaster caster)
{
    /// <summary>In the order of their first pick, with how often each was picked.</summary>
    private readonly List<(uint SubSkillId, int StackNum)> m_subSkillList = [];
    private uint m_mainSkillId;
    private int m_mainSkillDispId;
    private string m_mainBulletPath = "";
    private string m_mainHitPath = "";

    /// <summary>Missing as long as the main skill is just what everybody shares.</summary>
    private SkillDispData? m_mainSkillDisp;

    /// <summary>Takes the paths of the bullet and of its hit, which weapons bring; empty for the skill's own.</summary>
    public void SetMainSkillId(uint mainSkillId, string mainBulletPath, string mainHitPath)
    {
        m_mainSkillId = mainSkillId;
        m_mainBulletPath = mainBulletPath;
        m_mainHitPath = mainHitPath;
        m_mainSkillDisp = null;
        m_mainSkillDispId = SkillConfigMgr.Instance.GetSkillDispIdBySkillId(mainSkillId);
        ApplyAllSubSkill();
    }

    /// <summary>Holds from <see cref="ApplyAllSubSkill"/> on.</summary>
    public void AddSubSkillId(uint subSkillId)
    {
        int index = IndexOf(subSkillId);
        if (index < 0)
            m_subSkillList.Add((subSkillId, 1));
        else
            m_subSkillList[index] = (subSkillId, m_subSkillList[index].StackNum + 1);
    }

    /// <inheritdoc cref="AddSubSkillId"/>
    public void LoseSubSkill(uint subSkillId)
    {
        int index = IndexOf(subSkillId);
        if (index < 0)
            return;
        int stackNum = m_subSkillList[index].StackNum - 1;
        if (stackNum < 1)
            m_subSkillList.RemoveAt(index);
        else
            m_subSkillList[index] = (subSkillId, stackNum);
    }

    /// <summary>Casts that run already go on as they began.</summary>
    public void ApplyAllSubSkill()
    {
        bool hadCopy = m_mainSkillDisp != null;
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
        foreach ((uint subSkillId, int stackNum) in m_subSkillList)
            SkillDispMerge.MergeDispData(copy, subSkillId, stackNum, null);
        m_mainSkillDisp = copy;
        caster.ReloadSkillDisp(m_mainSkillId);
    }

    public SkillDispData? TryGetMainDispData(int dispId) => dispId == m_mainSkillDispId ? m_mainSkillDisp : null;

    private int IndexOf(uint subSkillId) => m_subSkillList.FindIndex(data => data.SubSkillId == subSkillId);
}
