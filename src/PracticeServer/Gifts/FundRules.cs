using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>A fund that is bought once. It gives its price in diamonds at once, and more at each step that the hero reaches.</summary>
public abstract class FundRules(FuncType gate, uint wareId, string name, int price, Dictionary<int, uint> steps) : Festival(gate, Deed.LevelUp)
{
    protected Dictionary<int, uint> Steps => steps;

    /// <summary>Diamonds that come with the purchase.</summary>
    private int AtOnce => price * DeedCounter.DiamondsPerNote;

    public override IEnumerable<Ware> Wares(Role role) =>
        [new Ware(wareId, ChargeGoods.Fund, name, price, Jade((uint)AtOnce)) { Limit = 1, Check = CheckOpen, Paid = PushProgress }];

    /// <summary>The highest step that the hero has reached: a level or a number of days.</summary>
    protected abstract int ReachedStep(Role role);

    protected bool IsBought(Role role) => role.Get<WaresBought>()[wareId] > 0;

    protected byte StateOf(Role role, int step) => AllTime(role).StateOf(step, IsBought(role) && ReachedStep(role) >= step);

    protected Prize[] TakeReward(Role role, int step) => AllTime(role).Take(step, [Jade(GetEntry(steps, step))], IsBought(role) && ReachedStep(role) >= step);

    protected void FillParams(CSFundParamConfig param)
    {
        param.GoodsID = (int)wareId;
        param.ReceiveDiamonCnt = AtOnce;
        param.AllDiamonCnt = AtOnce + (int)steps.Values.Sum(static jade => jade);
        param.ReturnRatio = 100 * param.AllDiamonCnt / AtOnce;
    }
}
