using BattleCore;

namespace Q9Game;

public sealed class GameMonster : GameActor
{
    private ResDef.MonsterCfg? m_cfg;

    public override ActorType GetActorType() => ActorType.eMonster;

    public override uint GetActorConfigId() => m_cfg?.MonsterID ?? 0;

    protected override bool OnCreate(ActorEntity entity)
    {
        m_cfg = MonsterCfgMgr.Instance.GetMonsterCfg(entity.CreateData.m_monsterID);
        if (m_cfg is null) return false;
        Display.DisplayInfo.SetMonsterDisplay(m_cfg.ModelID);
        return true;
    }

    protected override void OnEnterMap() => Display.AddModel(ModelType.MainModelType);

    public bool IsFlyMonster() => m_cfg?.IsFly == 1;
}
