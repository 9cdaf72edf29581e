using net;

namespace Q9Game;

/// <summary>A player in one of the friends' lists.</summary>
public sealed class ContactsData
{
    public ContactsData(CSOneFriendData data) : this(data.RoleBaseData, data.IsOnline, data.SendCnt) => IsInBattle = data.IsBattle == 1;

    public ContactsData(CSFriendTiLiData data) : this(data.RoleBaseData, data.IsOnline, data.RecvCnt)
    {
    }

    private ContactsData(CSRoleBaseShowData role, byte online, ushort gifts)
    {
        Role = ProtoUtil.Copy(role)!;
        isOnline = online == 1;
        sendCnt = gifts;
    }

    public CSRoleBaseShowData Role { get; }

    public bool isOnline { get; }

    public bool IsInBattle { get; }

    /// <summary>Number of gifts sent to this player today; in the list of received gifts, the number of his gifts that can be claimed.</summary>
    public ushort sendCnt { get; }

    public ulong roleId => Role.RoleID;

    public uint worldID => Role.WorldID;

    public string roleName => Role.RoleName;

    public uint level => Role.Level;

    public uint fightVal => Role.FightVal;

    public static List<ContactsData> ListOf(List<CSOneFriendData> entries) => [.. entries.Select(static entry => new ContactsData(entry))];
}
