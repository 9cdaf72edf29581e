/*
 * Lets one of two connected players fire a firework with a text, and compares what each of them is
 * shown. Both are put on the world map and marked as seen before the launch, and the handlers fill
 * one dictionary under the reader's language. A ready-made greeting must arrive translated, any
 * other text unchanged.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.WorldEvents;

public sealed class FireworksTests : ServerTest
{
    [Theory]
    [InlineData("万事如意！", "万事如意！", "May all go well!")]
    [InlineData("Until we meet again!", "后会有期！", "Until we meet again!")]
    [InlineData("Left|right", "Left|right", "Left|right")]
    public void Each_visitor_reads_a_ready_made_greeting_in_his_language(string sent, string chinese, string english)
    {
        var read = new Dictionary<string, string>();
        using TestConnection first = Enter("first"), second = Enter("second");
        foreach (var (name, client) in new[] { ("chinese", first), ("english", second) })
        {
            client.MessageReceived = message =>
            {
                if (message is CSNotifyFireworkText push)
                    read[name] = push.FireworksText;
            };
            OnServer(client, player =>
            {
                player.IsChinese = name == "chinese";
                Server.WorldMap.AddPlayer(player).IsSeen = true;
            });
        }

        // Picks a firework whose row has a RandomTextID, and gives the sender the items that it
        // costs.
        var kind = Tables<FireworksConfig>.Get(static row => row.RandomTextID != 0);
        OnServer(first, player => player.Give((uint)kind.ItemID, (uint)kind.ItemNum));
        first.Call<CSFireFireworksReq, CSFireFireworksRes>(req => (req.FireworksID, req.FireworksText) = (kind.FireworksID, sent));
        // The heartbeats let both clients read their pushes; without one, the lookup below would
        // throw.
        foreach (var client in new[] { first, second })
            client.CallAndReadAll(client.CreateRequest(Command<CSHeatBeatReq>.Id));

        Assert.Equal((chinese, english), (read["chinese"], read["english"]));
    }
}
