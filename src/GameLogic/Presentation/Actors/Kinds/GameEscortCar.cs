/*
 * Sets up the view of an escorted car: OnCreate picks the model from the entity and adds the
 * animator, and OnEnterMap then adds the components and the body and shadow models.
 */
using BattleCore;

namespace Q9Game;

/// <summary>The car that players escort.</summary>
public sealed class GameEscortCar : GameActor
{
    public override ActorType GetActorType() => ActorType.eEscortCar;

    public EscortCarEntity? GetEscortCarEntity() => BindEntity as EscortCarEntity;

    protected override bool OnCreate(ActorEntity entity)
    {
        // Falls back to model 0 if the bound entity is no escort car.
        Display.DisplayInfo.SetMonsterDisplay(GetEscortCarEntity()?.ModelID ?? 0);
        Animator = AddCmpt<ActorAnimator>();
        return true;
    }

    protected override void OnEnterMap()
    {
        AddCmpt<HpBar>();
        AddStateCmpts(playsSkills: false);
        AddCmpt<SkillImpactCmptVisual>()!.InitPlayer();
        AddCmpt<EscortCarEffectCmpt>();
        Display.AddModel(ModelType.MainModelType);
        Display.AddModel(ModelType.ActorShadowModelType);
    }
}
