using ResDef;

namespace Q9Game;

/// <summary>The packs of one activity that the player puts together, with his choices and how often he has bought each.</summary>
/// <param name="changed">Tells the windows.</param>
public abstract class DiyGifts(ActivityType activity, Action changed)
{
    // Apart from the packs, which are sent again without them.
    private readonly Dictionary<uint, int> m_bought = [];
    private readonly Dictionary<(uint Pack, uint Box), uint> m_choices = [];

    /// <summary>Stays over a logout.</summary>
    private bool m_isSeen;

    public ActivityType Activity => activity;

    public DiyPack[] Packs { get; private set; } = [];

    public bool IsRed => !m_isSeen || Packs.Any(pack => pack.Price == 0 && Bought(pack) < pack.LimitBuyCnt);

    public int Bought(DiyPack pack) => m_bought.GetValueOrDefault(pack.GiftID);

    /// <summary>Null while it waits for a choice.</summary>
    public PropSelectData? ContentOf(DiyPack pack, DiyBox box) =>
        box.IsOptional ? Array.Find(box.Pool, offer => offer.BootyID == m_choices.GetValueOrDefault((pack.GiftID, box.BoxID))) : box.Pool.LastOrDefault();

    public DiyBox? FirstEmptyBox(DiyPack pack) => Array.Find(pack.Boxes, box => box.IsOptional && ContentOf(pack, box) is null);

    /// <summary>Of what is named twice, the first counts.</summary>
    public void SetPacks(IEnumerable<DiyPack> packs)
    {
        Packs = [.. packs.DistinctBy(static pack => pack.GiftID).Select(WithoutTwinBoxes)];
        changed();

        static DiyPack WithoutTwinBoxes(DiyPack pack) => pack with { Boxes = [.. pack.Boxes.DistinctBy(static box => box.BoxID).Select(WithoutTwins)] };

        static DiyBox WithoutTwins(DiyBox box) => box with { Pool = [.. box.Pool.DistinctBy(static offer => offer.BootyID)] };
    }

    public void SetProgress(IEnumerable<(uint Pack, int Bought, IEnumerable<(uint Box, uint Booty)> Choices)> packs)
    {
        foreach (var (pack, bought, choices) in packs)
        {
            m_bought[pack] = bought;
            foreach (var (box, booty) in choices) m_choices[(pack, box)] = booty;
        }

        changed();
    }

    public void MarkSeen()
    {
        m_isSeen = true;
        changed();
    }

    /// <summary>Shows the choice at once. One that the server refuses stays until the server sends the choices again.</summary>
    public void Choose(DiyPack pack, DiyBox box, uint bootyId)
    {
        m_choices[(pack.GiftID, box.BoxID)] = bootyId;
        SendChoice(pack, box, bootyId);
        changed();
    }

    public void Clear()
    {
        Packs = [];
        m_bought.Clear();
        m_choices.Clear();
    }

    public abstract void ShowPrice(PriceTag tag, DiyPack pack);

    /// <summary>Also takes a free one.</summary>
    public abstract void Buy(DiyPack pack);

    protected abstract void SendChoice(DiyPack pack, DiyBox box, uint bootyId);
}
