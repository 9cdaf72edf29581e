using net;
using ResDef;

namespace Q9Game;

/// <summary>The next upgrade of a station or of a piece of its gear.</summary>
/// <param name="Price">Null at the highest level.</param>
/// <param name="IsTuPo">The upgrade is a break-through, which costs another material.</param>
/// <param name="BlockedReason">Why the level can't be bought yet, whatever the player can pay; null if it can.</param>
public sealed record StationStep(StepPrice? Price, bool IsTuPo = false, string? BlockedReason = null)
{
    public static readonly StationStep Highest = new(Price: null);

    /// <summary>Whether the player can pay the price. The upgrade may still be blocked.</summary>
    public bool IsAffordable => Price is { IsMet: true };

    public bool IsReady => IsAffordable && BlockedReason is null;
}

/// <summary>Extensions of a station: its retainer, its gear, and their next upgrades.</summary>
public static class StationSteps
{
    /// <summary>Number of pieces in a station's gear.</summary>
    private const int c_pieces = 4;

    private static MenKeConfigMgr Config => MenKeConfigMgr.Instance;

    public static bool IsOccupied(this CSStationEntry station) => station.MenKeInfo.MenKeID != 0;

    public static MenKeInfo? GetRetainer(this CSStationEntry station) => MenKeDataMgr.Instance.GetMenKeInfo(station.MenKeInfo.MenKeID);

    public static int GetMinEquipLevel(this CSStationEntry station) => station.StationEquipList.Select(static piece => piece.Level).DefaultIfEmpty().Min();

    public static string FormatSuitProgress(this CSStationEntry station, MenKeEquipSuitConfig suit) =>
        $"{station.StationEquipList.Count(piece => piece.Level >= suit.NeedLevel)}/{c_pieces}";

    public static bool HasAffordableEquipStep(this CSStationEntry station) => station.StationEquipList.Any(piece => station.GetNextStep(piece).IsAffordable);

    public static StationStep GetNextStep(this CSStationEntry station)
    {
        if (Config.GetCurStationUpgradeConfig(station.StationID, station.Level) is not { } now)
            return StationStep.Highest;

        if (Config.GetCurStationUpgradeConfig(station.StationID, station.Level + 1) is not { } next)
            return StationStep.Highest;

        return new(CreatePrice(now.ItemID, now.ItemNum, now.CurrencyType, now.CurrencyNum), now.IsTuPo == 1, GetLevelCondition(next.MinRoleLevel));
    }

    public static StationStep GetNextStep(this CSStationEntry station, CSStationEquipEntry piece)
    {
        if (Config.GetMenKeEquipConfig(station.StationID, piece.Slot, piece.Level) is not { } now)
            return StationStep.Highest;

        if (Config.GetMenKeEquipConfig(station.StationID, piece.Slot, piece.Level + 1) is null)
            return StationStep.Highest;

        // Above the level of the next set a piece waits for the others, unless that set is the last one.
        var isAhead = Config.GetMenKeEquipSuitConfig(station.StationID, station.GetMinEquipLevel()) is { } aim && piece.Level > aim.NeedLevel
            && Config.GetMenKeEquipSuitConfigBySuitId(station.StationID, aim.SuitLevel + 1) is not null;
        var price = CreatePrice(now.ItemID, now.ItemNum, now.CurrencyType, now.CurrencyNum);
        return new(price, now.IsTuPo == 1, isAhead ? G.R(TextDefine.ID_MENKE_PIECE_AHEAD) : null);
    }

    /// <summary>
    /// Offers to buy the material if the player can't pay for any of the upgrades. Called before an upgrade of all at once, which is requested even
    /// so: the answer tells why there is none.
    /// </summary>
    public static void OfferMaterial(IEnumerable<StationStep> steps)
    {
        var costs = steps.Where(static step => !step.IsTuPo).Select(static step => step.Price?.Item).OfType<Cost>().ToList();
        if (costs.Count > 0 && !costs.Exists(static cost => cost.IsMet))
            costs.MinBy(static cost => cost.Need).Check();
    }

    private static StepPrice CreatePrice(int item, int count, int currency, int amount) => new((uint)item, (uint)count, (uint)currency, (uint)amount);

    private static string? GetLevelCondition(int level) =>
        DataCenterSys.Instance.m_curPlayerData?.Level < level ? G.R(TextDefine.ID_MENKE_NEED_LEVEL, level) : null;
}
