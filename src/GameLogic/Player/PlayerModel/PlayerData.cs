using net;
using ResDef;

namespace Q9Game;

/// <summary>The player who is logged in.</summary>
public sealed class PlayerData
{
    public ulong roleid;
    public uint uin;
    public string roleName = "";

    /// <summary>Server seconds when the role was made.</summary>
    public uint CreateTime;

    /// <summary>The server that the role lives on.</summary>
    public uint WorldID;

    public uint Stma, Gold, Diamond;

    public void UpdateRoleBaseData(CSRoleBaseData roleBaseData, bool isDirty)
    {
        (roleid, roleName, CreateTime) = (roleBaseData.RoleID, roleBaseData.RoleName, roleBaseData.CreateTime);
        (Stma, Gold, Diamond) = (roleBaseData.Stma, roleBaseData.Gold, roleBaseData.Diamond);
    }

    public void UpdateRoleUin(UinInfo info)
    {
        if (info.Uin != 0) uin = info.Uin;
    }

    /// <summary>How much the player has of a currency; 0 of those that the player can't hold.</summary>
    public uint GetMoney(CurrencyType type) => type switch
    {
        CurrencyType.CURRENCY_STMA => Stma,
        CurrencyType.CURRENCY_GOLD => Gold,
        CurrencyType.CURRENCY_DIAMOND => Diamond,
        _ => 0,
    };
}
