/*
 * Checks that experience saved under an older price of a level is scaled to the current one: saved
 * × new price / old price, without the fraction, so that 99,999 of 100,000 becomes 159,998 of
 * 160,000.
 */
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests;

public sealed class ExperienceTableTests : ServerTest
{
    /// <summary>Level 40 cost 100,000 when such a hero was saved, and costs 160,000 now. Level 30 hasn't changed. 120 is the last.</summary>
    [Theory]
    [InlineData(40, 95_000, 152_000)]
    [InlineData(40, 99_999, 159_998)]
    [InlineData(30, 57_000, 57_000)]
    [InlineData(120, 630_000, 1_440_000)]
    public void A_hero_of_an_older_save_keeps_his_share_of_the_next_level(ushort level, uint saved, uint expected)
    {
        using (var client = Enter("hero"))
        {
            OnServer(client, player =>
            {
                (player.Role.Base.Level, player.Role.Base.Exp) = (level, saved);
                // Without this record the save looks as if it came from before the prices changed.
                player.Role.Features.Remove(nameof(ExperienceTable));
            });
        }

        // The second login must not scale the converted number again.
        for (var login = 0; login < 2; login++)
        {
            using var client = Enter("hero");
            OnServer(client, player => Assert.Equal((level, expected), (player.Role.Base.Level, player.Role.Base.Exp)));
        }
    }
}
