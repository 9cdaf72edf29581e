/*
 * Builds the Role of a newly created hero from the player's wishes. MakeBare sets the starting
 * values, and Make adds the first equipment and items through Pack. Fill is separate: it writes
 * the attributes that follow from the level alone into an object of the caller.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Creates new heroes with their first equipment, items and attributes.</summary>
public static class NewHero
{
    /// <summary>Portrait, portrait frame and chat frame of a new hero.</summary>
    public const int Head = 1001, HeadFrame = 2001, ChatFrame = 3001;

    private const uint c_greenEdgeSword = 10001, c_pearlCrossbow = 10002, c_plainRobe = 10012, c_travelBoots = 10015, c_breathPill = 1010, c_herbalTonic = 1021;

    public static Role Make(ulong id, int serverId, CSRoleCreateReq wish, uint now)
    {
        // The caller provides a unique id. RoleNO keeps only its lower 32 bits.
        var role = MakeBare(id, serverId, wish, now);
        Pack(role.Get<Bag>());
        return role;
    }

    /// <summary>A hero without equipment and items.</summary>
    public static Role MakeBare(ulong id, int serverId, CSRoleCreateReq wish, uint now) => new()
    {
        Base =
        {
            RoleID = id,
            RoleNO = (uint)id,
            WorldID = (ushort)serverId,
            BirthWorldID = (ushort)serverId,
            RoleName = wish.RoleName,
            BodyType = wish.BodyType,
            Level = 1,
            FightVal = 100,
            Diamond = 500,
            Gold = 1000,
            Stma = Tables<PlayerExpConfig>.Get(static row => row.Level == 1).MaxStma,
            FreeRelive = 1,
            FreeRenameTimes = 1,
            CreateTime = now,
            LastAddStmaTime = now,
            Sign = "",
            Head = Head,
            HeadSex = (byte)wish.BodyType,
            HeadFrame = HeadFrame,
            ChatFrame = ChatFrame,
            HeadURL = "",
        },
    };

    /// <summary>The base attributes of a hero without equipment.</summary>
    public static void Fill(CSActorAttrData attributes, int level)
    {
        // Level 1 gives 1000 health and 50 damage, level 10 gives 1900 and 95. Values are
        // assigned, not added, so call this before adding bonuses from equipment or other sources,
        // which it would overwrite.
        attributes.MaxHP = 900 + (100 * level);
        attributes.MaxMP = 100;
        attributes.Damage = 45 + (5 * level);
        attributes.HitRatio = 1;
        attributes.CritAtkRatio = 0.05f;
        attributes.CritAtkMulti = 1.5f;
        attributes.BlockReduceRatio = 0.5f;
        attributes.MetalAtkTriggerRate = attributes.WoodAtkTriggerRate = attributes.WaterAtkTriggerRate = attributes.FireAtkTriggerRate = 0.2f;
        attributes.MoveSpeed = 5;
        attributes.PickUpRange = 2;
        attributes.HpCount = 1;
    }

    /// <summary>Puts the first equipment and items into the bag.</summary>
    private static void Pack(Bag bag)
    {
        // Equipment goes through Bag.Add with a quality, the crossbow with another one than the
        // rest.
        foreach (var item in (uint[])[c_greenEdgeSword, c_plainRobe, c_travelBoots])
            bag.Add(item, (int)ColorQuality.COLOR_BAI);

        bag.Add(c_pearlCrossbow, (int)ColorQuality.COLOR_LV);
        // Stacks are added directly, so the id has to be drawn here. LastGid is raised before use:
        // it holds the last id given out, and the two stacks get different ones.
        bag.Stacks.Add(new() { Gid = ++bag.LastGid, ItemId = c_herbalTonic, Count = 3 });
        bag.Stacks.Add(new() { Gid = ++bag.LastGid, ItemId = c_breathPill, Count = 2 });
    }
}
