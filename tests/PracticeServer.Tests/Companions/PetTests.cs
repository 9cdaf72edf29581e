/*
 * Checks what a pet becomes when the hero already owns it: shards of its own kind while he can use
 * more, then shards of another pet.
 */
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Companions;

public sealed class PetTests : ServerTest
{
    [Fact]
    public void A_pet_with_all_the_shards_that_it_can_use_turns_into_those_of_another()
    {
        const uint fox = 22004, foxShard = 22014, cubShard = 22013, raises = 30;
        using var client = Enter("hero");
        OnServer(client, static player =>
        {
            player.Give(Prize.Goods(fox), Prize.Goods(foxShard, raises - 1), Prize.Goods(fox));
            // The first fox is the pet itself. With 29 shards, one short of 30, the second still
            // gives 20 of its own: 29 + 20 = 49.
            Assert.True(player.Role.Has(foxShard, raises + 19));
            player.Give(Prize.Goods(fox));
            // Now 49 exceeds 30, so the third gives 20 cub shards and the fox's stay below 50.
            Assert.Equal((false, true), (player.Role.Has(foxShard, raises + 20), player.Role.Has(cubShard, 20)));

            player.GrowTo(60);
            var box = Tables<BuyBoxConfig>.Get(static row => row.BoxType == (int)BuyBoxType.BOX_TYPE_PET_TEN);
            var draws = Enumerable.Range(0, 20).SelectMany(_ => new ChongWuRules().Draw(player, box)!);
            Assert.DoesNotContain(draws, static prize => prize.Item == foxShard);
        });
    }
}
