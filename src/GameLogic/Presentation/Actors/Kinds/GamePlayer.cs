using BattleCore;
using ResDef;

namespace Q9Game;

/// <summary>A hero.</summary>
public sealed class GamePlayer : GameActor
{
    public override ActorType GetActorType() => ActorType.eGamePlayer;

    protected override bool OnCreate(ActorEntity entity)
    {
        if (entity is not PlayerEntity player)
        {
            DLogger.EditorFatal("invalid player entity");
            return false;
        }

        var param = player.CreateData.m_playerParam!;
        Display.DisplayInfo.SetPlayerDisplay(
            (RoleBodyType)param.bodyType, param.clothID, param.weaponID, param.horse.HorseID, param.equipSuitStar, param.wingData.WingID,
            param.m_fabaoList.Select(static entry => entry.FaBaoID), player.GetReplaceModelId());
        return true;
    }

    protected override void OnEnterMap()
    {
        IsCtrlActor = GameRuntime.IsSkillEditor ? BindEntity!.IsStartActor : ActorHelper.IsSelfRoleId(BindEntity!.CreateData.m_playerParam!.roleId);
        Display.AddModel(ModelType.MainModelType);
    }
}
