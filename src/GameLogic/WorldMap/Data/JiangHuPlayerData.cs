using net;

namespace Q9Game;

/// <summary>Data of a player on the world map. His pet, wings and mount come with a later reply.</summary>
public sealed class JiangHuPlayerData(CSMapActorData record)
{
    private uint? m_wingId;

    public CSMapActorData Record { get; private set; } = ProtoUtil.Copy(record)!;

    public uint ActorGID => Record.ActorGID;

    public ulong RoleID => Record.RoleData.RoleID;

    public string RoleName => Record.RoleData.RoleName;

    public uint WorldID => Record.RoleData.WorldID;

    public CSMapShowSettingData Settings => Record.MapShowSettingData;

    /// <summary>The first of his pets that are deployed for battle.</summary>
    public (uint Id, uint HuanHuaId) Pet { get; private set; }

    public uint WingId => m_wingId ?? Record.RoleData.WingID;

    public bool IsRide { get; private set; }

    public void SetPlayerBaseData(CSMapActorData data) => Record = ProtoUtil.Copy(data)!;

    public void SetDetail(CSPublicRoleData role)
    {
        var pets = role.PetData;
        var petId = role.PetData.BattleList.FirstOrDefault(static id => id != 0);
        Pet = (petId, pets.PetList.FirstOrDefault(pet => pet.PetID == petId)?.HuanHuaID ?? 0);
        m_wingId = role.WingData.WingID;
        IsRide = role.HorseData.IsRiding == 1;
    }
}
