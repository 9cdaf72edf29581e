/*
 * Keeps the treasury's level and progress and the time when each firework is ready again, and
 * works out the price of raising the treasury. UpdateFireworksBoxData takes in each push, then
 * tells the UI; logging out clears both.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's treasury of fireworks, and when he may fire each kind again.</summary>
public sealed class JiangHuFireworkDataMgr : DataCenterModule<JiangHuFireworkDataMgr>
{
    private readonly Dictionary<int, int> m_readyTimes = [];

    public CSNotifyFireworksData Box { get; private set; } = new();

    private static JiangHuFireworkConfigMgr Config => JiangHuFireworkConfigMgr.Instance;

    public override void OnRoleLogout()
    {
        Box = new();
        m_readyTimes.Clear();
    }

    public void UpdateFireworksBoxData(CSNotifyFireworksData push)
    {
        Box = push;
        // Only the kinds named in the push are overwritten; the others keep their earlier time.
        foreach (var rest in push.FireworksCDList.Take(push.FireworksCDCnt)) m_readyTimes[rest.FireworksID] = rest.EndTime;
        GameEvent.Get<IJiangHuFireworksUI>().UpdateFireworksBox();
    }

    public int ReadyTime(int fireworksId) => m_readyTimes.GetValueOrDefault(fireworksId);

    public List<FireworksConfig> GetFireworksList() => Config.GetAllFireworkCfgs().FindAll(static cfg => ActorHelper.GetItemNum((uint)cfg.ItemID) > 0);

    /// <summary>What so many steps take, as far as the treasury can rise; empty at its top.</summary>
    public Cost[] CostsOf(int steps)
    {
        var (exp, items, money) = (Box.FireworksBoxProgress, 0, 0);
        var first = Config.GetFireworkBoxCfgByLv(Box.FireworksBoxLevel);
        // Plays the steps through without changing Box. With progress 50, a step worth 60 and a
        // need of 100, the level rises and 10 carry over, and the next step uses the new level's
        // row. A missing row or a CurrencyNum of 0 marks the top.
        for (var row = first; steps-- > 0 && row is { CurrencyNum: > 0 };)
        {
            (exp, items, money) = (exp + (row.ItemNum * row.ItemAddExp), items + row.ItemNum, money + row.CurrencyNum);
            while (row is { CurrencyNum: > 0 } && exp >= row.NextLevelNeedExp) (exp, row) = (exp - row.NextLevelNeedExp, Config.GetFireworkBoxCfgByLv(row.BoxLevel + 1));
        }

        return money == 0 ? [] : [Cost.Item(first!.ItemID, items), Cost.Money(first.CurrencyType, money)];
    }

    /// <summary>
    /// No costs means no further step, so the empty case is ruled out before All, which would be
    /// true for it.
    /// </summary>
    public bool CheckIsCanUp(int steps = 1) => CostsOf(steps) is [_, ..] costs && costs.All(static cost => cost.IsMet);
}
