namespace BattleCore;

/// <summary>Skill replacements and additional casts that an actor's buffs define.</summary>
public sealed class SkillBuffFuncMgr(ActorEntity ownActor)
{
    // The "OldIndex" dictionaries return the new skill for the old one, the "NewIndex" ones the old skill for the new one.
    private readonly Dictionary<uint, uint> m_dictActiveSkillOldIndex = [];
    private readonly Dictionary<uint, uint> m_dictActiveSkillNewIndex = [];

    /// <summary>By library id and level.</summary>
    private readonly Dictionary<ulong, uint> m_dictAttachSkillOldIndex = [];
    private readonly Dictionary<uint, (uint LibraryId, int Level)> m_dictAttachSkillNewIndex = [];
    private readonly Dictionary<uint, List<uint>> m_dictSkillAddList = [];

    public void AddActiveSkillInfo(uint replaceSkillId, uint newSkillId)
    {
        m_dictActiveSkillOldIndex[replaceSkillId] = newSkillId;
        m_dictActiveSkillNewIndex[newSkillId] = replaceSkillId;
    }

    public void RvmActiveSkillInfo(uint skillId)
    {
        if (m_dictActiveSkillOldIndex.Remove(skillId, out var newSkillId))
            m_dictActiveSkillNewIndex.Remove(newSkillId);
    }

    /// <summary>Adds a replacement of an attached skill, which is identified by its library id and level.</summary>
    public void AddAttachSkillInfo(uint replaceSkillId, int replaceSkillLv, uint newSkillId)
    {
        m_dictAttachSkillOldIndex[AttachKey(replaceSkillId, replaceSkillLv)] = newSkillId;
        m_dictAttachSkillNewIndex[newSkillId] = (replaceSkillId, replaceSkillLv);
    }

    public void RvmAttachSkillInfo(uint skillLibraryId, int skillLv)
    {
        if (m_dictAttachSkillOldIndex.Remove(AttachKey(skillLibraryId, skillLv), out var newSkillId))
            m_dictAttachSkillNewIndex.Remove(newSkillId);
    }

    /// <summary>Returns the replacement of a skill; 0: none.</summary>
    public uint GetNewSkillIdFromAttachSkill(uint skillLibraryId, int skillLv) =>
        m_dictAttachSkillOldIndex.GetValueOrDefault(AttachKey(skillLibraryId, skillLv));

    /// <summary>Whether this skill has a replacement. Attached skills are identified by their library id.</summary>
    public bool CheckCurSkillIsSkillReplace(SkillType skillType, uint skillId, int skillLv) => skillType switch
    {
        SkillType.ATTACH_SKILL => m_dictAttachSkillOldIndex.ContainsKey(AttachKey(skillId, skillLv)),
        SkillType.ACTIVE_SKILL => m_dictActiveSkillOldIndex.ContainsKey(skillId),
        _ => false,
    };

    /// <summary>Whether this skill is a replacement for another one.</summary>
    public bool CheckCurSkillFromSkillReplace(SkillType skillType, uint skillId) => skillType switch
    {
        SkillType.ATTACH_SKILL => m_dictAttachSkillNewIndex.ContainsKey(skillId),
        SkillType.ACTIVE_SKILL => m_dictActiveSkillNewIndex.ContainsKey(skillId),
        _ => false,
    };

    /// <summary>Returns the skill that this one replaces; 0: none.</summary>
    public uint GetOldSkillIdBySkillType(SkillType skillType, uint newSkillId)
    {
        if (skillType == SkillType.ACTIVE_SKILL)
            return m_dictActiveSkillNewIndex.GetValueOrDefault(newSkillId);

        if (skillType != SkillType.ATTACH_SKILL || !m_dictAttachSkillNewIndex.TryGetValue(newSkillId, out var old))
            return 0;

        return (uint)(SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(old.LibraryId, old.Level)?.SkillID ?? 0);
    }

    /// <summary>The skills that are cast together with this one, in the order of their addition.</summary>
    public List<uint>? GetSkillAddList(uint fatherSkillId) => m_dictSkillAddList.GetValueOrDefault(fatherSkillId);

    public void AddSkillAdditional(uint fatherSkillId, uint subSkillId)
    {
        if (fatherSkillId == 0 || subSkillId == 0)
            return;

        if (!m_dictSkillAddList.TryGetValue(fatherSkillId, out var list))
            m_dictSkillAddList.Add(fatherSkillId, list = []);

        if (!list.Contains(subSkillId))
            list.Add(subSkillId);
    }

    public void RvmSkillAdditional(uint fatherSkillId, uint subSkillId) => GetSkillAddList(fatherSkillId)?.Remove(subSkillId);

    /// <summary>Ends the additional skills of a skill that the actor has lost.</summary>
    public void RemoveSkillAdditionalByFatherSkill(uint fatherSkillId)
    {
        if (GetSkillAddList(fatherSkillId) is not { } list || ownActor.SkillCaster is not { } caster)
            return;

        foreach (var skillId in list)
        {
            if (SkillConfigMgr.Instance.GetSkillBaseConfig(skillId) is { SkillType: (byte)SkillType.ATTACH_SKILL })
                caster.RemoveAttachSkill(skillId);
        }
    }

    public void Destroy()
    {
        m_dictActiveSkillOldIndex.Clear();
        m_dictActiveSkillNewIndex.Clear();
        m_dictAttachSkillOldIndex.Clear();
        m_dictAttachSkillNewIndex.Clear();
        m_dictSkillAddList.Clear();
    }

    private static ulong AttachKey(uint libraryId, int level) => ResBinUtil.Make64Key(libraryId, (uint)level);
}
