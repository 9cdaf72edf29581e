namespace PracticeServer;

/// <summary>A set of tokens, one of each, that can be exchanged for a prize.</summary>
public sealed record TokenSet(Prize Prize, uint Limit, params uint[] Tokens)
{
    /// <summary>The exchanges of a festival with these four tokens, from the most common to the rarest.</summary>
    public static TokenSet[] Of(uint a, uint b, uint c, uint d) =>
        [new(Gifts.GoldenKeys(2), 2, a, b, c, d), new(Gifts.Caskets(2), 3, a, b, c), new(Gifts.Iron(20), 5, a, b), new(Gifts.Gold(3000), 10, a)];

    public Prize[] Exchange(Player player, TallyPage done, uint id, uint count)
    {
        done.Of(player).Increase(id, limit: Limit, times: count);
        foreach (var token in Tokens)
            player.Pay(token, count);

        return [Prize.Times(count)];
    }
}
