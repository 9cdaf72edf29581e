using net;

namespace Q9Game;

/// <summary>The Iron Fist event: the player strikes a training dummy for a score and gets rewards for it.</summary>
public sealed class DaLiJiangHuDataMgr : BaseLogicSys<DaLiJiangHuDataMgr>
{
    /// <summary>Noon, in seconds since midnight. Each day at this time the event gets a red dot until the player opens it.</summary>
    private const uint c_reminderTime = 43200;

    public CSNotifyPowerJiangHuConfig Config { get; set; } = new();

    /// <summary>The player's score, coins and claimed rewards; null until the server has sent them.</summary>
    public CSNotifyPowerJiangHuData? PlayerData { get; set; }

    public int Score => PlayerData?.Score ?? 0;

    /// <summary>Strikes since the login, the oldest first.</summary>
    public List<(int Kind, int Score)> Strikes { get; } = [];

    public IEnumerable<CSPowerJiangHuBootyConfigEntry> Tiers => Config.BootyCfgList.OrderBy(static tier => tier.DangWei);

    /// <summary>Score of the highest tier. The player can't strike any more once he has it.</summary>
    public int MaxScore => Tiers.Select(static tier => (int)tier.NeedScore).DefaultIfEmpty().Max();

    public bool IsAtTop => Score >= MaxScore;

    public Cost StrikePrice => Cost.Money(
        (long)GetParam(DaLiJiangHuParamCfgType.CurrencyType),
        (long)MathF.Ceiling(GetParam(DaLiJiangHuParamCfgType.FistPowerCoinCnt)));

    private static DaLiJiangSaveData Saved => ClientSaveData.Instance.GetSaveData<DaLiJiangSaveData>();

    public float GetParam(DaLiJiangHuParamCfgType id) =>
        Config.ParamCfgList.FirstOrDefault(param => param.FuncID == (uint)id)?.FuncValue ?? 0;

    public TierState GetState(CSPowerJiangHuBootyConfigEntry tier) =>
        Tier.StateOf(PlayerData?.AwardList.Contains(tier.DangWei) == true, Score >= tier.NeedScore);

    public bool IsRed() => PlayerData is { } data
        && ((!IsAtTop && data.PowerCoin > 0) || TimeUtil.IsNewDay(Saved.LastClickTime, c_reminderTime)
            || Tiers.Any(tier => GetState(tier) == TierState.Claimable));

    public void SaveOnClickBtnTime()
    {
        Saved.LastClickTime = TimeUtil.GetServerSeconds();
        Saved.Save();
    }

    public override void OnRoleLogout()
    {
        Config = new();
        PlayerData = null;
        Strikes.Clear();
    }
}

/// <summary>When the player last opened the iron fist.</summary>
public sealed class DaLiJiangSaveData : BaseClientData
{
    [SaveKey("DaLiJiangSaveData_LastClickTime")] public int LastClickTime;
}
