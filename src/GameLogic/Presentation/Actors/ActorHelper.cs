using ResDef;

namespace Q9Game;

/// <summary>Short questions about actors and the player at this screen.</summary>
public static class ActorHelper
{
    public static float GroundHeight { get; internal set; } = 0.01f;

    public static bool IsCtrlActor(GameActor actor) => actor.IsCtrlActor;

    public static bool IsCtrlActor(uint actorId) => ActorManager.Instance.CtrlActor is { } actor && actor.ActorID == actorId;

    public static bool IsSelfRoleId(ulong roleId) => DataCenterSys.Instance.m_curPlayerData?.roleid == roleId;

    /// <summary>The body that a cloth shows, or the plain one.</summary>
    public static uint GetActorModelID(uint clothID, RoleBodyType type)
    {
        var equip = ItemConfigMgr.Instance.GetEquipCfg(clothID);
        if (equip is { FashionID: not 0 }) clothID = (uint)equip.FashionID;
        if (ItemConfigMgr.Instance.GetFashionConfig(clothID) is { WithModel: not 0 })
        {
            var modelId = ModelConfigMgr.Instance.GetPlayerModelId(type, equip?.EquipModelID ?? 0);
            if (ModelConfigMgr.Instance.GetModelConfig(modelId) is not null) return modelId;
        }

        return (uint)ParamConfigMgr.Instance.GetIntParam(type == RoleBodyType.ROLE_BODY_FEMALE ? FuncIdDef.FemaleDefaultBodyID : FuncIdDef.MaleDefaultBodyID);
    }
}
