using net;
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests;

public sealed class DefeatHelpTests : ServerTest
{
    private const uint Stone = 19001, Pages = 24001;
    private const int Chest = 33001, FineChest = 33002;

    /// <summary>A beaten hero who has everything at hand does what he is told, until nothing is left.</summary>
    [Fact]
    public void Each_advice_is_true_and_ends_once_it_is_followed()
    {
        using var client = Enter("hero");
        OnServer(client, static player =>
        {
            player.GrowTo(10);
            player.Give(Pages, 2);
            player.Give(Stone, 1);
            player.Give(ResDef.CurrencyType.CURRENCY_GOLD, 10_000);
        });
        (string Task, Action Follow)[] advice =
        [
            ("Wear your best", () => Change(static role => role.Get<Bag>().Pieces.ForEach(static piece => piece.IsWorn = true))),
            ("Back to the anvil", () => Change(static role => role.Base.Gold = 0)),
            ("Back to training", () => Change(static role => role.Get<Bag>().Stacks.RemoveAll(static stack => stack.ItemId == Pages))),
            ("A stone unset", () => Change(static role => role.Get<Bag>().Stacks.RemoveAll(static stack => stack.ItemId == Stone))),
            ("A free chest", OpenChests),
            ("Gold for the forge", () => Change(static role => role.Base.Stma = 0)),
        ];
        foreach (var (task, follow) in advice)
        {
            Change(role => Assert.EndsWith(task, DefeatHelp.All[DefeatHelp.Choose(role) - 1].Name));
            follow();
        }

        Change(static role => Assert.Contains("Tomorrow", DefeatHelp.Advise(role, DefeatHelp.Choose(role))));

        void Change(Action<Role> change) => OnServer(client, player => change(player.Role));

        void OpenChests()
        {
            foreach (var chest in new[] { Chest, FineChest }) client.Call<CSBuyBoxReq, CSBuyBoxRes>(req => req.BoxID = chest);
            Change(static role => role.Get<Bag>().Pieces.RemoveAll(static piece => !piece.IsWorn));
        }
    }
}
