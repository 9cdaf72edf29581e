using net;

namespace PracticeServer;

/// <summary>Bonus chests, each of which can be opened once after a certain number of draws.</summary>
public sealed class MilestoneChests(params (uint Need, Prize[] Prizes)[] boxes)
{
    public IEnumerable<(uint Need, Prize[] Prizes, string Icon)> All =>
        boxes.Select(static (box, index) => (box.Need, box.Prizes, $"qr_icon_baoxiang_0{index + 1}"));

    /// <summary>Opens the chests that the hero has earned and not opened, and returns what is in them.</summary>
    public IEnumerable<Prize> OpenRest(DrawTally tally, uint reached)
    {
        var earned = Array.FindAll(boxes, box => reached >= box.Need && !tally.Opened.Contains(box.Need));
        tally.Opened.AddRange(earned.Select(static box => box.Need));
        return earned.SelectMany(static box => box.Prizes);
    }

    /// <param name="reached">Number of draws that the hero has made.</param>
    /// <param name="need">Number of draws that opens the chest.</param>
    public void Open(Player player, DrawTally tally, uint reached, uint need, CSBootyAwardList rewards)
    {
        var prizes = boxes.FirstOrDefault(box => box.Need == need).Prizes ?? throw new Refusal(RefusalReason.NoSuchThing);
        Refusal.Unless(reached >= need, RefusalReason.NotYet);
        Refusal.Unless(!tally.Opened.Contains(need), RefusalReason.DoneAlready);
        tally.Opened.Add(need);
        player.Reward(rewards, prizes);
    }
}
