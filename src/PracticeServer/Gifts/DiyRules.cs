using ResDef;

namespace PracticeServer;

/// <summary>Packs whose contents the hero chooses, limited for each season. Boxes and their offers are numbered from 1.</summary>
public abstract class DiyRules(FuncType gate, params DiyRules.Hamper[] hampers) : Festival(gate)
{
    protected Hamper[] Hampers => hampers;

    protected Hamper Find(uint id) => Array.Find(hampers, hamper => hamper.Id == id) ?? throw new Refusal(RefusalReason.NoSuchThing);

    /// <summary>Stores which offer of a box the hero wants.</summary>
    protected void ChooseOffer(Role role, uint id, uint box, uint offer)
    {
        // Refuses a box or an offer that doesn't exist.
        Numbered(Numbered(Find(id).Boxes, box), offer);
        ThisSeason(role)[KeyOf(id, box)] = (int)offer;
    }

    protected int CountPurchases(Role role, Hamper hamper) => ThisSeason(role)[hamper.Id];

    /// <summary>The chosen offer of each box that has several; 0 while none is chosen.</summary>
    protected IEnumerable<(uint Box, uint Offer)> Choices(Role role, Hamper hamper) =>
        from box in hamper.Boxes.Index()
        where box.Item.Length > 1
        select ((uint)box.Index + 1, (uint)ThisSeason(role)[KeyOf(hamper.Id, box.Index + 1)]);

    /// <summary>Refuses the request when the pack is sold out, or something in it isn't chosen yet.</summary>
    protected void CheckReady(Role role, Hamper hamper)
    {
        Refusal.Unless(CountPurchases(role, hamper) < hamper.Limit, RefusalReason.TooMany);
        Refusal.Unless(Choices(role, hamper).All(static choice => choice.Offer > 0), RefusalReason.NotYet);
    }

    protected Prize[] TakeContents(Role role, Hamper hamper)
    {
        CheckReady(role, hamper);
        ThisSeason(role)[hamper.Id]++;
        return [.. hamper.Boxes.Select((offers, index) => Numbered(offers, Math.Max(1, ThisSeason(role)[KeyOf(hamper.Id, index + 1)])))];
    }

    /// <summary>Tally key of the choice for a box: negative, because the packs' own ids count their purchases.</summary>
    private static long KeyOf(long id, long box) => -((id * 10) + box);

    /// <param name="Id">Shop id of a pack for notes; any other number for a pack for jade.</param>
    /// <param name="Limit">Number of purchases in a season.</param>
    /// <param name="Boxes">The contents. From each box the hero gets one of its offers.</param>
    public sealed record Hamper(uint Id, string Name, uint Price, int Limit, params Prize[][] Boxes);
}
