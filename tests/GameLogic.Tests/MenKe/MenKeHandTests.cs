/*
 * Drives a MenKeHand with explicit times and deals, so that card waits, the rest after a play and
 * the draw order can be checked without a running clock.
 */
using Q9Game;

namespace GameLogic.Tests.MenKe;

public class MenKeHandTests
{
    [Fact]
    public void An_empty_hand_waits_for_its_card_and_a_played_one_makes_the_next_wait()
    {
        var hand = new MenKeHand([7], drawsEach: 1, size: 2, dealTime: 10, restTime: 3);
        hand.Update(0);
        hand.Update(9);
        Assert.Empty(hand.Cards);
        hand.Update(11);
        hand.Deal(11, isPickedUp: true);
        Assert.True(hand.CanPlay(11));
        hand.PlayNewest(11, stay: 15);
        // The play at 11 plus a rest of 3 allows the next at 14, not at 13. A stay of 15 ends at
        // 26, between the 20 and 27 checked below.
        Assert.Equal((false, true), (hand.CanPlay(13), hand.CanPlay(14)));
        Assert.Equal((true, false), (hand.IsNewestOnField(20), hand.IsNewestOnField(27)));
    }

    [Fact]
    public void Each_retainer_comes_his_number_of_times_and_then_the_last_keeps_coming()
    {
        var (hand, dealt) = (new MenKeHand([1, 2], drawsEach: 2, size: 3, dealTime: 10, restTime: 3), new List<int>());
        hand.Dealt += dealt.Add;
        for (var i = 0; i < 6; i++) hand.Deal(0, isPickedUp: true);
        // Two draws each for two retainers fill the first four deals. They are sorted because the
        // test leaves their order open.
        Assert.Equal([1, 1, 2, 2], dealt.Take(4).Order());
        Assert.Equal([dealt[3], dealt[3], dealt[3]], hand.Cards);
    }
}
