using net;

namespace Q9Game;

/// <summary>A player in one of the lists of friends, applicants, givers and the like.</summary>
public sealed class ContactsData
{
    public ContactsData(CSOneFriendData data) : this(data.RoleBaseData, data.IsOnline, data.SendCnt) => IsInBattle = data.IsBattle == 1;

    public ContactsData(CSFriendTiLiData data) : this(data.RoleBaseData, data.IsOnline, data.RecvCnt)
    {
    }

    private ContactsData(CSRoleBaseShowData role, byte online, ushort gifts) => (Role, isOnline, sendCnt) = (ProtoUtil.Copy(role)!, online == 1, gifts);

    public CSRoleBaseShowData Role { get; }

    public bool isOnline { get; }

    public bool IsInBattle { get; }

    /// <summary>Gifts sent to him today; in the list of givers, those of his that wait.</summary>
    public ushort sendCnt { get; }

    public ulong roleId => Role.RoleID;

    public uint worldID => Role.WorldID;

    public string roleName => Role.RoleName;

    public uint level => Role.Level;

    public uint fightVal => Role.FightVal;

    public static List<ContactsData> ListOf(CSOneFriendData[] entries, int count) => [.. entries.Take(count).Select(static entry => new ContactsData(entry))];
}
