using net;
using ResDef;

namespace PracticeServer;

/// <summary>A hero's sect, and his progress there.</summary>
public sealed class Membership
{
    /// <summary>Id of the sect; 0 for none.</summary>
    public uint Sect;

    /// <summary>Office level by sect, also of those that he has left.</summary>
    public Dictionary<uint, uint> Offices = [];

    public CSMenPaiTaskData Task = new();
    public CSMenPaiXiuLianData Training = new();

    public void Join(uint sect) => Offices.TryAdd(Sect = sect, 1);

    public void FillSectData(CSMenPaiBaseData data) => (data.MenPaiID, data.OfficeLevel) = (Sect, Offices.GetValueOrDefault(Sect, 1u));

    /// <summary>The hero's office in his sect. Refuses the request when he has none.</summary>
    public static MenPaiOfficeConfig OfficeOf(Role role)
    {
        var own = role.Get<Membership>();
        return Tables<MenPaiOfficeConfig>.Rows.Find(row => row.MenPaiID == own.Sect && row.OfficeLevel == own.Offices[own.Sect])
            ?? throw new Refusal(RefusalReason.NotYet);
    }

    /// <summary>Whether the hero's sect teaches the art to members of his office.</summary>
    public static bool SectTeaches(Role role, uint artId)
    {
        var office = OfficeOf(role);
        return Tables<MenPaiWuXueConfig>.Rows.Exists(row =>
            row.WuXueID == artId && row.MenPaiID == office.MenPaiID && row.NeedOffice <= office.OfficeLevel);
    }
}

/// <summary>A hero's activities in his sect today.</summary>
public sealed class SectDay
{
    /// <summary>Number of donations, by type.</summary>
    public Dictionary<byte, uint> Donations = [];
    /// <summary>Number of gifts, by the member who got them.</summary>
    public Dictionary<uint, uint> Gifts = [];
    /// <summary>Ids of the members whom he has talked to, and of the encounters that he has had.</summary>
    public HashSet<uint> TalkedTo = [], Encounters = [];
    public uint Trainings;
    /// <summary>Whether he has got his wages, and has greeted a member.</summary>
    public bool IsPaid, HasGreeted;
}
