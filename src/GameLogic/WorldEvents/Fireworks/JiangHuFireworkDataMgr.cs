using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's treasury of fireworks, and the cooldown of each kind.</summary>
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
        foreach (var cooldown in push.FireworksCDList)
            m_readyTimes[cooldown.FireworksID] = cooldown.EndTime;

        GameEvent.Get<IJiangHuFireworksUI>().UpdateFireworksBox();
    }

    public int GetReadyTime(int fireworksId) => m_readyTimes.GetValueOrDefault(fireworksId);

    public List<FireworksConfig> GetFireworksList() => Config.GetAllFireworkCfgs().FindAll(static cfg => ActorHelper.GetItemNum((uint)cfg.ItemID) > 0);

    /// <summary>Total costs of a number of upgrades, as far as the treasury can be upgraded; empty at the highest level.</summary>
    public Cost[] GetCosts(int steps)
    {
        var rows = SimulateUpgrades(steps).Select(static step => step.Row).ToList();
        if (rows.Count == 0)
            return [];

        return
        [
            Cost.Item(rows[0].ItemID, rows.Sum(static row => row.ItemNum)),
            Cost.Money(rows[0].CurrencyType, rows.Sum(static row => row.CurrencyNum)),
        ];
    }

    /// <summary>Id of the item for the last level-up with an award within a number of upgrades; 0 for none.</summary>
    public uint GetAwardItemId(int steps) =>
        (uint)(SimulateUpgrades(steps).LastOrDefault(static step => step is { IsLevelUp: true, Row.AwardItemID: not 0 }).Row?.AwardItemID ?? 0);

    /// <summary>Whether the hero has the level that the next upgrade of the treasury requires.</summary>
    public bool CheckRoleLevel() => DataCenterSys.Instance.m_curPlayerData?.Level >= Config.GetFireworkBoxCfgByLv(Box.FireworksBoxLevel)?.NeedRoleLevel;

    /// <summary>Whether the player can pay for the upgrades. The hero's level isn't checked, see <see cref="CheckRoleLevel"/>.</summary>
    public bool CheckIsCanUp(int steps = 1) => GetCosts(steps) is [_, ..] costs && costs.All(static cost => cost.IsMet);

    /// <summary>Simulates upgrades: the row that each pays for, and whether it completes a level.</summary>
    private IEnumerable<(FireworksBoxConfig Row, bool IsLevelUp)> SimulateUpgrades(int count)
    {
        var exp = Box.FireworksBoxProgress;
        var row = Config.GetFireworkBoxCfgByLv(Box.FireworksBoxLevel);
        for (var step = 0; step < count && row is { CurrencyNum: > 0 }; step++)
        {
            exp += row.ItemNum * row.ItemAddExp;
            yield return (row, exp >= row.NextLevelNeedExp);
            while (row is { CurrencyNum: > 0 } && exp >= row.NextLevelNeedExp)
            {
                exp -= row.NextLevelNeedExp;
                row = Config.GetFireworkBoxCfgByLv(row.BoxLevel + 1);
            }
        }
    }
}
