/*
 * Checks the hand of retainer cards, with times passed in as plain numbers, so that no frames or
 * server are needed. One test follows cooldown and stay on the field, the other the order of the
 * draws.
 */
using Q9Game;

namespace GameLogic.Tests.Retainers;

public class MenKeHandTests
{
    [Fact]
    public void Retainer_cards_are_dealt_after_a_time_and_have_a_cooldown()
    {
        var hand = new MenKeHand([7], drawsEach: 1, size: 2, dealTime: 10, cooldown: 3);
        hand.Update(0);
        hand.Update(9);
        Assert.Empty(hand.Cards);
        hand.Update(11);
        hand.DealCard(11, isPickedUp: true);
        Assert.True(hand.CanPlay(11));
        hand.PlayNewest(11, stay: 15);
        // Played at 11 with a cooldown of 3, the card is ready at 14; with a stay of 15 it leaves
        // the field at 26.
        Assert.Equal((false, true), (hand.CanPlay(13), hand.CanPlay(14)));
        Assert.Equal((true, false), (hand.IsNewestOnField(20), hand.IsNewestOnField(27)));

        // Over a relay the retainer comes later.
        hand.OnCalled(7, 13, stay: 15);
        // The call at 13 restarts both times: ready at 16, on the field until 28.
        Assert.Equal((false, true), (hand.CanPlay(15), hand.CanPlay(16)));
        Assert.True(hand.IsNewestOnField(27));
    }

    [Fact]
    public void Each_retainer_is_dealt_a_fixed_number_of_times_then_the_last_one_repeats()
    {
        var (hand, dealt) = (new MenKeHand([1, 2], drawsEach: 2, size: 3, dealTime: 10, cooldown: 3), new List<int>());
        hand.Dealt += dealt.Add;
        for (var i = 0; i < 6; i++)
            hand.DealCard(0, isPickedUp: true);

        // Sorted, since only the number of draws per retainer is fixed, not their order.
        Assert.Equal([1, 1, 2, 2], dealt.Take(4).Order());
        // Draws 4 to 6 are the same retainer, and a hand of size 3 keeps just these.
        Assert.Equal([dealt[3], dealt[3], dealt[3]], hand.Cards);
    }
}
