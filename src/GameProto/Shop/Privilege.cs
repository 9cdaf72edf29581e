/*
 * Lists the player's privileges by type, with the size of each one's effect.
 */
namespace net;

[Message(2032)]
public partial class CSNotifyPrivilegeData
{
    [Count<uint>("PrivilegeCnt", 64)] public List<CSPrivilegeEntry> PrivilegeList;
}

[Record]
public partial class CSPrivilegeEntry
{
    public byte PrivilegeType; // `PrivilegeType`
    /// <summary>
    /// Divide by 10000.0, as integer division drops the fraction: 2500 means 0.25, not 0.
    /// </summary>
    public uint Val; // ten-thousandths
}

public enum PrivilegeType
{
    PRIVILEGE_SKILL_RERAND = 1,
    PRIVILEGE_MENPAI_TASK = 2,
    PRIVILEGE_MENPAI_DONATE = 3,
    PRIVILEGE_LEAVE_MENPAI = 4,
    PRIVILEGE_QIYU_CNT = 5,
    PRIVILEGE_MEN_PAI_NPC = 6,
    PRIVILEGE_ADDITIONAL_INIT_SKILL = 7,
    PRIVILEGE_TAKE_CARD = 8,
    PRIVILEGE_EQUIP_CURRENCY_LIMIT = 9,
    PRIVILEGE_NORMAL_LEVEL_ACCELERATE = 10,
}
