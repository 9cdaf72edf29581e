/*
 * Builds the view of a pet: OnCreate finds the base config and the model from the entity's pet
 * parameter, and fails if either the parameter or the config is missing; OnEnterMap then adds the
 * state components and the models.
 */
using BattleCore;

namespace Q9Game;

/// <summary>View of a pet.</summary>
public sealed class GamePet : GameActor
{
    private ResDef.PetBaseConfig? m_baseCfg;

    public override ActorType GetActorType() => ActorType.ePet;

    public override uint GetActorConfigId() => m_baseCfg?.PetID ?? 0;

    protected override bool OnCreate(ActorEntity entity)
    {
        if (entity.CreateData.m_petParam is not { } param)
            return false;

        m_baseCfg = ChongWuConfigMgr.Instance.GetPetBaseConfig((uint)param.m_petID);
        if (m_baseCfg is null)
            return false;

        // The model of the look chosen by m_huanHuaId comes first; the base model is used if that
        // look has no config.
        var look = ChongWuConfigMgr.Instance.GetPetHuanHuaConfig(m_baseCfg.PetID, (uint)param.m_huanHuaId);
        Display.DisplayInfo.SetMonsterDisplay(look?.ModelID ?? m_baseCfg.ModelID);
        Animator = AddCmpt<ActorAnimator>();
        return true;
    }

    protected override void OnEnterMap()
    {
        IsCtrlActor = IsEditorActor;
        AddStateCmpts();
        Display.AddModel(ModelType.MainModelType);
        Display.AddModel(ModelType.ActorShadowModelType);
    }
}
