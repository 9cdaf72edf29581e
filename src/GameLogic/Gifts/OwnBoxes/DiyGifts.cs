using ResDef;

namespace Q9Game;

/// <summary>The custom packs of an activity: the player chooses their contents. Holds his choices and how often he has bought each.</summary>
/// <param name="changed">Raises the event that refreshes the windows.</param>
public abstract class DiyGifts(ActivityType activity, Action changed)
{
    // Not part of the packs, as the server may send those again without this data.
    private readonly Dictionary<uint, int> m_bought = [];
    private readonly Dictionary<(uint Pack, uint Box), uint> m_choices = [];

    /// <summary>Whether the packs' window was opened since the game was started. A logout doesn't reset it.</summary>
    private bool m_isSeen;

    public ActivityType Activity => activity;

    public DiyPack[] Packs { get; private set; } = [];

    public bool IsRed => !m_isSeen || Packs.Any(pack => pack.Price == 0 && GetBoughtCount(pack) < pack.LimitBuyCnt);

    public int GetBoughtCount(DiyPack pack) => m_bought.GetValueOrDefault(pack.GiftID);

    /// <summary>The reward in a box; null until the player has chosen one.</summary>
    public PropSelectData? ContentOf(DiyPack pack, DiyBox box) =>
        box.IsOptional ? Array.Find(box.Pool, offer => offer.BootyID == m_choices.GetValueOrDefault((pack.GiftID, box.BoxID))) : box.Pool.LastOrDefault();

    public DiyBox? FirstEmptyBox(DiyPack pack) => Array.Find(pack.Boxes, box => box.IsOptional && ContentOf(pack, box) is null);

    /// <summary>Replaces the packs. Of packs, boxes or rewards with the same id, only the first is kept.</summary>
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
            foreach (var (box, booty) in choices)
                m_choices[(pack, box)] = booty;
        }

        changed();
    }

    public void MarkSeen()
    {
        m_isSeen = true;
        changed();
    }

    /// <summary>Stores and sends a choice. If the server refuses it, it is shown until the server sends the choices again.</summary>
    public void ChooseReward(DiyPack pack, DiyBox box, uint bootyId)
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

    /// <summary>Buys the pack, or claims it if it is free.</summary>
    public abstract void Buy(DiyPack pack);

    protected abstract void SendChoice(DiyPack pack, DiyBox box, uint bootyId);
}
