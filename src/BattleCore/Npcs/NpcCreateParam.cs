namespace BattleCore;

/// <summary>Parameters of an actor that a player builds or summons. It has no table row of its own.</summary>
public sealed class NpcCreateParam
{
    public uint ID; // id in the tables of machines or retainers
    public uint AITaskID; // 0: none
    public uint ModelID;
    public readonly List<uint> SkillList = [];
    public readonly ActorAttrData BaseAttrData = new();
    public bool HaveLifeCycle;
    public FP LifeCycleTime; // seconds
    public bool NeedCreateEffect = true;
    public uint Speed; // of a retainer
    public ShenJiEntry? m_shenJiParam;
    public MenKeEntry? m_menKeParam;

    public void AddSkillId(uint skillId)
    {
        if (!SkillList.Contains(skillId))
            SkillList.Add(skillId);
    }
}
