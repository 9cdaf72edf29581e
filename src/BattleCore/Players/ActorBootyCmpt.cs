namespace BattleCore;

/// <summary>Counts a player's loot, for the counters on screen and for the reward at the end.</summary>
public sealed class ActorBootyCmpt : ActorEntityCmpt
{
    private const int c_goldItemType = 2;

    /// <summary>Gold for the reward.</summary>
    public ulong Gold { get; private set; }

    /// <summary>Gold shown on screen.</summary>
    public ulong ShowGold { get; private set; }

    /// <summary>Ore shown on screen.</summary>
    public long ShowKuangShi { get; private set; }

    public List<BootyConfig> BootyAwardCfg { get; } = [];

    public int m_playerLv => OwnActor.CreateData.m_playerParam?.playerLv ?? 0;

    /// <summary>Adds loot to the reward. With isSendEvent its gold is shown at once; otherwise when the player collects it.</summary>
    public void OnActorDrop(int bootyId, bool isSendEvent)
    {
        if (bootyId > 0 && BootyCfgMgr.Instance.GetBootyConfigByBootyID((uint)bootyId) is { } bootyConfigs)
            OnActorDrop(bootyConfigs, isSendEvent);
    }

    public void OnActorDrop(List<BootyConfig> bootyConfigs, bool isSendEvent)
    {
        if (bootyConfigs.Count == 0)
            return;

        BootyAwardCfg.AddRange(bootyConfigs);
        var gold = SumGold(bootyConfigs);
        Gold += gold;
        if (isSendEvent)
            ShowMoreGold(gold);
    }

    /// <summary>Adds gold to the display. It was credited already when it dropped.</summary>
    public void OnActorDropShowItem(List<BootyConfig> bootyConfigs) => ShowMoreGold(SumGold(bootyConfigs));

    /// <summary>Adds ore, or takes some for a negative number.</summary>
    public void CalKuangShiNum(long kuangShiNum, bool isSendEvent)
    {
        ShowKuangShi += kuangShiNum;
        if (isSendEvent)
            OwnActor.SendVisualEvent(EntityVisualEvent.ACTOR_COLLECT_KUANGSHI, ShowKuangShi);
    }

    /// <summary>Returns the loot for the reward. All gold is combined into one entry, at the position of the first.</summary>
    public List<BootyConfig> FinalBootyAward()
    {
        var award = new List<BootyConfig>();
        var hasGold = false;
        foreach (var booty in BootyAwardCfg)
        {
            if (booty.ItemType != c_goldItemType)
            {
                award.Add(booty);
            }
            else if (!hasGold)
            {
                hasGold = true;
                var all = new BootyConfig();
                FProtoUtil.Copy(booty, all);
                all.ItemCnt = (int)Gold;
                award.Add(all);
            }
        }

        return award;
    }

    /// <summary>Sums the gold; each drop is rounded down separately.</summary>
    private ulong SumGold(List<BootyConfig> bootyConfigs)
    {
        var factor = 1 + OwnActor.ActorData.AttrData.AddGetMoneyRatio;
        ulong gold = 0;
        foreach (var booty in bootyConfigs)
        {
            if (booty.ItemType == c_goldItemType)
                gold += (ulong)(booty.ItemCnt * factor).AsInt();
        }

        return gold;
    }

    private void ShowMoreGold(ulong gold)
    {
        ShowGold += gold;
        OwnActor.SendVisualEvent(EntityVisualEvent.ACTOR_COLLECT_GOLD, ShowGold);
    }
}
