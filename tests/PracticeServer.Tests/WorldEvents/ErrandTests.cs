/*
 * Checks which errands a hero is offered as days pass, by moving the machine's clock and sending
 * requests over a test connection. OnServer changes the hero directly, to raise his level, count a
 * deed or plant a stored record, while results are read from pushed lists and from return codes,
 * where 0 means success. The clock has to move before the hero enters again or sends a heartbeat,
 * since the checks rely on the server's answer to the new date.
 */
using System.Text.Json;
using net;
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests.WorldEvents;

public sealed class ErrandTests : ServerTest
{
    /// <summary>The errands begin again after fourteen days. A hero who stays away, or doesn't listen to the storyteller, misses none.</summary>
    [Fact]
    public void A_tale_that_was_heard_brings_five_other_errands_on_the_next_day()
    {
        const int errands = 5, tales = 14, level = 7;
        uint[] today = [];
        List<uint[]> heard = [];
        using var client = Enter("hero");
        OnServer(client, static player => player.GrowTo(level));
        client.MessageReceived = message =>
        {
            // Only the first TaskCnt entries are taken. Each push makes a new array, so the lists
            // already kept in heard don't change.
            if (message is CSNotifyJiangHuTaskData push)
                today = [.. push.TaskList.Take(push.TaskCnt).Select(static task => task.TaskID)];
        };
        // Runs 15 rounds of four days each. Though 60 days pass, only 14 different lists may
        // appear, and the last round must bring the first list again.
        while (heard.Count <= tales)
        {
            EnterAfter(1);
            heard.Add(today);
            // Three days without a report must leave the list as it was, so the calendar alone
            // doesn't move the tale on.
            EnterAfter(3);
            Assert.Equal(heard[^1], today);
            // One errand of the five, completed and then reported, is enough for the next round to
            // expect a new list.
            Assert.Equal(0, client.Call<CSCompleteJiangHuTaskReq, CSCompleteJiangHuTaskRes>(req => req.TaskID = today[0]).Result.Ret);
            Assert.Equal(0, client.Call<CSDrawJiangHuTaskBootyReq, CSDrawJiangHuTaskBootyRes>(req => req.TaskID = today[0]).Result.Ret);
            Assert.Equal(heard[^1], today);
        }

        Assert.All(heard, static ids => Assert.Equal(errands, ids.Length));
        // The 15 lists hold 75 IDs, but the last list repeats the first, so 5 * 14 = 70 different
        // ones remain. An errand shared by two other tales would lower the count.
        Assert.Equal(errands * tales, heard.SelectMany(static ids => ids).Distinct().Count());
        Assert.Equal(heard[0], heard[tales]);

        void EnterAfter(int days)
        {
            MachineClock.Seconds += days * ServerClock.DaySeconds;
            client.Enter("hero");
            client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        }
    }

    /// <summary>The first is a talk. The third is done by deeds, which are counted anew each day.</summary>
    [Theory]
    [InlineData(27001)]
    [InlineData(27003)]
    public void A_completed_errand_waits_over_midnight_for_its_report(uint errand)
    {
        const int level = 7;
        using var client = Enter("hero");
        OnServer(client, static player => player.GrowTo(level));
        // For 27003 this first finishes 27001 and 27002; for 27001 it does nothing.
        for (var earlier = 27001u; earlier < errand; earlier++)
        {
            client.Call<CSCompleteJiangHuTaskReq, CSCompleteJiangHuTaskRes>(req => req.TaskID = earlier);
            Assert.Equal(0, Report(earlier));
        }

        // One case is completed by the request and the other by the purchase. Both steps run in
        // either case, so the request's result isn't checked.
        client.Call<CSCompleteJiangHuTaskReq, CSCompleteJiangHuTaskRes>(req => req.TaskID = errand);
        OnServer(client, static player => player.CountDeed(Deed.BuyInShop));
        MachineClock.Seconds += ServerClock.DaySeconds;
        client.Enter("hero");
        Assert.Equal(0, Report(errand));
        // The second report must be refused, so that an errand pays only once.
        Assert.Equal((int)RefusalReason.DoneAlready, Report(errand));

        int Report(uint id) => client.Call<CSDrawJiangHuTaskBootyReq, CSDrawJiangHuTaskBootyRes>(req => req.TaskID = id).Result.Ret;
    }

    /// <summary>There the seven tales began again with each of the hero's weeks. A tale that was heard promises the next one.</summary>
    [Theory]
    [InlineData(0, 27011)]
    [InlineData(1, 27012)]
    public void A_hero_of_an_earlier_version_hears_the_promised_tale(int drawn, uint next)
    {
        const int level = 7;
        using var client = Enter("hero");
        // Moves past a whole season before the record is written, because the record takes its day
        // number from the season's current day.
        MachineClock.Seconds += (Season.Days + 1) * ServerClock.DaySeconds;
        client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        OnServer(client, player =>
        {
            player.GrowTo(level);
            var today = Season.Today.DayNumber;
            // Only the length of Drawn differs between the cases: with no entry 27011 is expected,
            // with one entry 27012.
            player.Role.Features["MapErrands today"] = JsonSerializer.SerializeToElement(
                new { Number = today, Record = new { Drawn = new uint[drawn] }, LastNumber = today - 1, Last = new { } });
        });
        MachineClock.Seconds += 3 * ServerClock.DaySeconds;
        client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        Assert.Equal(0, client.Call<CSCompleteJiangHuTaskReq, CSCompleteJiangHuTaskRes>(req => req.TaskID = next).Result.Ret);
    }
}
