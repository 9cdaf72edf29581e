using net;

namespace PracticeServer;

/// <summary>Fills and sends the record that describes the player's own hero.</summary>
public static class RoleData
{
    public static void Tell(this Role role, CSRoleData data)
    {
        (data.HaveBaseData, data.BaseData) = (1, role.Base);
        (data.HaveBagData, data.BagData.IsAll) = (1, 1);
        role.Of<Bag>().Tell(data.BagData);
        (data.HaveEquipData, data.HaveLevelData, data.HaveAttrData, data.HaveKvAttrData) = (1, 1, 1, 1);
        role.Tell(data.EquipData);
        role.Of<Progress>().Tell(data.LevelData);
        role.Tell(data.AttrData);
        role.Tell(data.KvAttrData);
        RuleBook.Features.AskAll(feature => feature.Tell(role, data));
    }

    /// <summary>After a change of level, currencies, name and the like.</summary>
    public static void PushBase(this Player player) =>
        player.Push<CSNotifyRoleDataDirty>(push => (push.RoleData.HaveBaseData, push.RoleData.BaseData) = (1, player.Role.Base));
}
