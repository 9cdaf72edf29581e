using net;

namespace Q9Game;

/// <summary>Relation of a player on the world map to the local player, in the order in which they are shown when there isn't room for all.</summary>
public enum JiangHuActorIdentityType
{
    IDENTITYTYPE_SELF,
    IDENTITYTYPE_FRIEND,
    IDENTITYTYPE_STRANGER,
}

/// <summary>A player on the world map.</summary>
public sealed class JiangHuActor(JiangHuPlayerData data) : JiangHuWalker(JiangHuMapUtils.FromWire(data.Record.MoveData.CurrPos))
{
    public bool IsHost => ActorHelper.IsSelfRoleId(data.RoleID);

    public JianghuActorPet? Pet { get; private set; }

    /// <summary>Action that runs once when the hero arrives at his target.</summary>
    public Action? OnArrival { get; set; }

    public uint GetGuid() => data.ActorGID;

    public JiangHuPlayerData GetActorData() => data;

    public JiangHuActorIdentityType GetActorIdentityType()
    {
        if (IsHost)
            return JiangHuActorIdentityType.IDENTITYTYPE_SELF;

        return FriendMgr.Instance.IsFriend(data.RoleID) ? JiangHuActorIdentityType.IDENTITYTYPE_FRIEND : JiangHuActorIdentityType.IDENTITYTYPE_STRANGER;
    }

    /// <summary>Walks to the first point of the server's path, if there is one.</summary>
    public void FollowServerPath(CSMapActorMoveData move)
    {
        if (move is { MoveType: JiangHuMapUtils.MoveAlongPath, MoveParam.PathParam: { PathWayPtNum: > 0 } path })
            WalkTo(JiangHuMapUtils.FromWire(path.PathWayPt[0]));
    }

    /// <summary>Shows or hides the player's pet, by his settings. One that is shown stays, also when he deploys another.</summary>
    public void OnUpdateMasterPetState()
    {
        if (data.Settings.IsShowPet == 0)
            Pet = null;
        else
            Pet ??= LoadMasterPet();
    }

    public override void OnUpdate(float seconds)
    {
        base.OnUpdate(seconds);
        Pet?.OnUpdate(seconds);
    }

    protected override void OnArrived()
    {
        var action = OnArrival;
        OnArrival = null;
        if (JiangHuSys.Instance.IsInJiangHu)
            action?.Invoke();
    }

    private JianghuActorPet? LoadMasterPet()
    {
        var (id, look) = data.Pet;
        if (IsHost)
        {
            var own = ChongWuDataMgr.Instance.GetBattlePet(ChongWuCard.Left) ?? ChongWuDataMgr.Instance.GetBattlePet(ChongWuCard.Right);
            (id, look) = own is null ? default : (own.PetID, own.HuanHuaId);
        }

        var pets = ChongWuConfigMgr.Instance;
        var model = pets.GetPetHuanHuaConfig(id, look)?.ModelID ?? pets.GetPetBaseConfig(id)?.ModelID;
        return model is null ? null : new(this, model.Value);
    }
}
