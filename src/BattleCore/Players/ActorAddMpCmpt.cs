namespace BattleCore;

/// <summary>Adds MP for every monster that a player kills himself. Pets don't have this component, though it could credit their owners.</summary>
public sealed class ActorAddMpCmpt : ActorEntityCmpt
{
    public override void Awake() => AddEventListener<ActorEntity>(ActorEntityEventType.KillEntity, OnKillEntity);

    private void OnKillEntity(ActorEntity entity)
    {
        if (OwnActor.IsDied || !ActorEntityHelper.Exists(entity) || entity is not MonsterEntity monster)
            return;

        var receiver = OwnActor.ActorType == ActorEntityType.ePet ? OwnActor.GetOwnerEntity() : OwnActor;
        if (ActorEntityHelper.IsDied(receiver))
            return;

        var gain = monster.Cfg.AddMP * (1 + OwnActor.ActorData.AttrData.ExtraMpRatio);
        var data = receiver.ActorData;
        data.MP = TSMath.Min(data.MP + gain, data.AttrData.MaxMP);
    }
}
