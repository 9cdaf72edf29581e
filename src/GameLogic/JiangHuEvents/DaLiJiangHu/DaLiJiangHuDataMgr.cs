/*
 * Holds the dummy's config, the player's score and coins, and the log of his strikes, and derives
 * from them what he may do. The net manager replaces Config and PlayerData as a whole, so read
 * them anew instead of keeping a reference.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The training dummy: what the player has struck out of it, and the rewards for that.</summary>
public sealed class DaLiJiangHuDataMgr : BaseLogicSys<DaLiJiangHuDataMgr>
{
    /// <summary>
    /// These are IDs to look up with GetParam, not the values themselves.
    /// </summary>
    public const uint LongPress = 12, ScrollingComplete = 13, FistPowerCoinCnt = 14, RedemptionQuantity = 3;
    private const uint c_noon = 43200;

    public CSNotifyPowerJiangHuConfig Config { get; set; } = new();

    public CSNotifyPowerJiangHuData PlayerData { get; set; } = new();

    /// <summary>Since he logged in, the oldest first.</summary>
    public List<(int Kind, int Score)> Strikes { get; } = [];

    public IEnumerable<CSPowerJiangHuBootyConfigEntry> Tiers => Config.BootyCfgList.Take(Config.BootyCfgCnt);

    /// <summary>
    /// Also true without tiers, so CanStrike stays false until a config has come.
    /// </summary>
    public bool IsAtTop => Tiers.All(tier => PlayerData.Score >= tier.NeedScore);

    /// <summary>
    /// A missing price reads as 0, which an empty purse would meet; hence the separate test for
    /// coins.
    /// </summary>
    public bool CanStrike => !IsAtTop && PlayerData.PowerCoin > 0 && PlayerData.PowerCoin >= GetParam(FistPowerCoinCnt);

    private static DaLiJiangSaveData Saved => ClientSaveData.Instance.GetSaveData<DaLiJiangSaveData>();

    public float GetParam(uint id) => Config.ParamCfgList.Take(Config.ParamCfgCnt).FirstOrDefault(param => param.FuncID == id)?.FuncValue ?? 0;

    public TierState StateOf(CSPowerJiangHuBootyConfigEntry tier) =>
        Tier.StateOf(PlayerData.AwardList.Take(PlayerData.AwardCnt).Contains(tier.DangWei), PlayerData.Score >= tier.NeedScore);

    /// <summary>
    /// Besides a possible strike or a claimable tier, a last visit on an earlier day lights the
    /// dot, with days counted from the c_noon offset. SaveOnClickBtnTime puts that part out.
    /// </summary>
    public bool IsRed() =>
        CanStrike || TimeUtil.CalcDiffDay((uint)Saved.LastClickTime, (uint)TimeUtil.GetServerSeconds(), c_noon) > 0 || Tiers.Any(tier => StateOf(tier) == TierState.Claimable);

    public void SaveOnClickBtnTime()
    {
        Saved.LastClickTime = TimeUtil.GetServerSeconds();
        Saved.Save();
    }

    public override void OnRoleLogout()
    {
        (Config, PlayerData) = (new(), new());
        Strikes.Clear();
    }
}

/// <summary>When the player last looked at the dummy.</summary>
public sealed class DaLiJiangSaveData : BaseClientData
{
    [SaveKey("DaLiJiangSaveData_LastClickTime")] public int LastClickTime;
}
