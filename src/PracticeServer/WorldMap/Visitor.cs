using System.Numerics;
using net;
using ResDef;

namespace PracticeServer;

/// <summary>A hero on the world map.</summary>
/// <param name="player">Null for a bot.</param>
public sealed class Visitor(uint gid, Role hero, Player? player)
{
    /// <summary>The protocol counts hundredths of the map's units.</summary>
    private const float c_wireUnit = 100;

    public uint Gid => gid;

    public Role Hero => hero;

    public Player? Player => player;

    /// <summary>The destination of his last walk.</summary>
    public Vector2 Place { get; set; }

    /// <summary>Whether others see him: his client has loaded the map.</summary>
    public bool IsSeen { get; set; }

    /// <summary>Type of the form that he has taken; 0 for none.</summary>
    public byte Form { get; set; }

    public uint FormEnd { get; set; }

    public static CSMapVector2 ToWire(Vector2 place) => new() { x = (int)(place.X * c_wireUnit), y = (int)(place.Y * c_wireUnit) };

    public static Vector2 FromWire(CSMapVector2 place) => new Vector2(place.x, place.y) / c_wireUnit;

    public void FillActorData(CSMapActorData data)
    {
        var shown = data.MapShowSettingData;
        var habits = hero.Get<StreetHabits>();
        data.ActorGID = gid;
        data.MoveData.CurrPos = ToWire(Place);
        data.MoveData.MoveParam.NoneParam = new();
        shown.IsShowHorse = habits.ShowsHorse;
        shown.IsShowPet = habits.ShowsPet;
        shown.BianShenType = Form;
        hero.FillProfile(data.RoleData);
        data.RoleData.HorseID = (uint?)hero.WornFashion(FashionType.HorseFashionType)?.Id ?? 0;
        data.RoleData.WingID = WingRules.LookOf(hero);
    }
}

/// <summary>A hero's settings for his appearance on the world map.</summary>
public sealed class StreetHabits
{
    public byte ShowsHorse = 1, ShowsPet = 1;

    /// <summary>Time of the last transformation, by form.</summary>
    public Dictionary<uint, uint> FormsTaken = [];
}
