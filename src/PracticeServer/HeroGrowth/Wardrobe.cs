using net;
using ResDef;

namespace PracticeServer;

/// <summary>The fashions that a hero owns, and the levels of the bonds between them.</summary>
public sealed class Wardrobe
{
    public List<Look> Looks = [];
    /// <summary>Levels of the bonds, by id.</summary>
    public Dictionary<uint, byte> Bonds = [];

    public sealed class Look
    {
        public uint Id;
        /// <summary>When it is gone, in UTC seconds; 0 for never.</summary>
        public uint EndTime;
        public byte Stars = 1;
        public bool IsWorn;
    }
}

/// <summary>Fashion functions for other features.</summary>
public static class Fashions
{
    public static FashionConfig Config(this Wardrobe.Look look) => Tables<FashionConfig>.Get(row => row.FashionID == look.Id);

    public static IEnumerable<Wardrobe.Look> OwnedFashions(this Role role) =>
        role.Get<Wardrobe>().Looks.Where(static look => look.EndTime == 0 || look.EndTime > GameServer.Now);

    public static Wardrobe.Look? OwnedFashion(this Role role, long id) => role.OwnedFashions().FirstOrDefault(look => look.Id == id);

    public static Wardrobe.Look? WornFashion(this Role role, FashionType type) =>
        role.OwnedFashions().FirstOrDefault(look => look.IsWorn && look.Config().FashionType == (int)type);

    /// <summary>The visible weapon and clothes. A hero without a weapon is shown with a default one.</summary>
    public static (uint Weapon, uint Cloth) Outfit(this Role role)
    {
        var weapon = role.Wears(EquipPosDefine.EquipWeapon)?.Config() ?? Tables<EquipConfig>.Get(static row => row.ItemID == Params.Of(FuncIdDef.InitEquipID));

        // The fashion types of weapons have the same numbers as the weapon types.
        return (
            role.WornFashion((FashionType)weapon.WeaponType)?.Id ?? weapon.ItemID,
            role.WornFashion(FashionType.ClothFashionType)?.Id ?? role.Wears(EquipPosDefine.EquipCloth)?.ItemId ?? 0);
    }

    /// <summary>Gives a fashion free of charge. One that the hero already has is kept, and lasts longer by its duration.</summary>
    public static void GiveFashion(this Player player, uint id)
    {
        var looks = player.Role.Get<Wardrobe>().Looks;
        var look = looks.Find(other => other.Id == id);
        if (look is null)
            looks.Add(look = new() { Id = id });

        if (look.EndTime > 0 && look.EndTime <= GameServer.Now)
            look.IsWorn = false;

        if (look.Config().Duration is > 0 and var seconds)
            look.EndTime = Math.Max(look.EndTime, GameServer.Now) + seconds;

        player.PushFashions(look);
    }

    /// <summary>Puts a fashion on in place of the one of its kind, or takes it off.</summary>
    public static void WearFashion(this Player player, long id, bool isWorn = true)
    {
        var look = player.Role.OwnedFashion(id) ?? throw new Refusal(RefusalReason.NotOwned);
        if (isWorn)
            player.Role.WornFashion((FashionType)look.Config().FashionType)?.IsWorn = false;

        look.IsWorn = isWorn;
        player.PushFashions(look);
    }

    public static void FillFashionData(this Role role, CSFashionData data)
    {
        foreach (var look in role.OwnedFashions())
            data.FashionList.Add(new() { FashionID = (int)look.Id, IsWear = (byte)(look.IsWorn ? 1 : 0), StarLevel = look.Stars, EndTime = look.EndTime });
    }

    internal static void PushFashions(this Player player, Wardrobe.Look changed)
    {
        player.Push<CSNotifyRoleDataDirty>(push =>
        {
            push.RoleData.HaveFashionData = 1;
            player.Role.FillFashionData(push.RoleData.FashionData);
        });
        player.PushStrength();
        RequestDispatcher.Features.TryForEach(feature => feature.OnFashion(player, (FashionType)changed.Config().FashionType));
    }
}
