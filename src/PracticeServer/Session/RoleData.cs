using net;

namespace PracticeServer;

/// <summary>Fills and sends the record that describes the player's own hero.</summary>
public static class RoleData
{
    public static void FillRoleData(this Role role, CSRoleData data)
    {
        data.HaveBaseData = 1;
        data.BaseData = role.Base;
        data.HaveBagData = 1;
        data.BagData.IsAll = 1;
        role.Get<Bag>().FillBagData(data.BagData);
        data.HaveEquipData = 1;
        data.HaveLevelData = 1;
        data.HaveAttrData = 1;
        data.HaveKvAttrData = 1;
        role.FillEquipData(data.EquipData);
        role.Get<Progress>().FillLevelData(data.LevelData);
        role.FillAttributes(data.AttrData);
        role.FillAttributes(data.KvAttrData);
        RequestDispatcher.Features.TryForEach(feature => feature.FillRoleData(role, data));
    }

    /// <summary>Sends the hero's base data, after a change of level, currencies, name and the like.</summary>
    public static void PushBase(this Player player) =>
        player.Push<CSNotifyRoleDataDirty>(push => (push.RoleData.HaveBaseData, push.RoleData.BaseData) = (1, player.Role.Base));
}
