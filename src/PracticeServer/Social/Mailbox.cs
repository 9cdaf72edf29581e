using net;

namespace PracticeServer;

/// <summary>A hero's mails, oldest first.</summary>
public sealed class Mailbox
{
    public List<Letter> Letters = [];
    public ulong LastId;

    public sealed class Letter
    {
        public ulong Id;
        public string Title = "", Text = "";
        /// <summary>Times of the letter. Without an expiry time it doesn't expire; without a reading time it is unread.</summary>
        public uint SendTime, ExpireTime, ReadTime;
        public List<Enclosure> Enclosures = [];
        /// <summary>Whether the enclosures were claimed.</summary>
        public bool IsFetched;

        internal bool HasUnclaimed => Enclosures.Count > 0 && !IsFetched;

        public Prize[] Prizes() => [.. Enclosures.Select(static thing => new Prize(thing.Type, thing.Item, thing.Count, thing.Quality))];
    }

    public sealed record Enclosure(ResDef.BootyItemType Type, uint Item, uint Count, int Quality);
}

public static class MailDelivery
{
    /// <summary>How long letters are kept: from the start without enclosures, else after these were claimed.</summary>
    public const uint KeptSeconds = 30 * ServerClock.DaySeconds;

    /// <summary>Number of items that <see cref="AddToMail"/> puts into one mail. They are claimed together.</summary>
    private const int c_mostTogether = 20;

    /// <summary>Sends a mail. Title and text can hold both languages, see <see cref="Player.Localize"/>. Mails with items don't expire.</summary>
    public static void Mail(this Player player, string title, string text, params Prize[] prizes)
    {
        var box = player.Role.Get<Mailbox>();
        box.Letters.Add(new()
        {
            Id = ++box.LastId,
            Title = title,
            Text = text,
            SendTime = GameServer.Now,
            ExpireTime = prizes.Length > 0 ? 0 : GameServer.Now + KeptSeconds,
            Enclosures = [.. prizes.Select(Enclose)],
        });
        player.Push<CSMailQueryNewNumRes>(static push => push.NewMailNum = 1);
    }

    /// <summary>Adds an item to the last mail of this title if it is unread and not too full, or else sends one.</summary>
    public static void AddToMail(this Player player, string title, string text, Prize prize)
    {
        var last = player.Role.Get<Mailbox>().Letters.FindLast(letter => letter.Title == title);
        if (last is { ReadTime: 0, Enclosures.Count: < c_mostTogether })
            Add(last.Enclosures, prize);
        else
            player.Mail(title, text, prize);
    }

    /// <summary>Replaces items in the mails whose items the hero hasn't claimed. All other mails stay as they were saved.</summary>
    public static void ReplaceUnclaimed(this Role hero, Func<Prize, Prize> replace)
    {
        foreach (var letter in hero.Get<Mailbox>().Letters.Where(static letter => letter.HasUnclaimed))
        {
            var prizes = letter.Prizes();
            if (Array.TrueForAll(prizes, prize => replace(prize) == prize))
                continue;

            letter.Enclosures = [];
            foreach (var prize in prizes)
                Add(letter.Enclosures, replace(prize));
        }
    }

    /// <summary>Adds an item. Amounts of the same currency are added up.</summary>
    private static void Add(List<Mailbox.Enclosure> enclosures, Prize prize)
    {
        if (prize.Currency is not null && enclosures.FindIndex(thing => thing.Type == prize.Type) is >= 0 and var index)
            enclosures[index] = enclosures[index] with { Count = enclosures[index].Count + prize.Count };
        else
            enclosures.Add(Enclose(prize));
    }

    private static Mailbox.Enclosure Enclose(Prize prize) => new(prize.Type, prize.Item, prize.Count, prize.Quality);
}
