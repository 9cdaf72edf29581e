using net;
using ResDef;

namespace Q9Game;

/// <summary>The next upgrade of a station or of a piece of its gear.</summary>
/// <param name="Price">Null at the highest level.</param>
/// <param name="IsTuPo">The upgrade is a break-through, which costs another material.</param>
/// <param name="Hindrance">Why the level can't be bought yet, whatever the player can pay; null if it can.</param>
public sealed record StationStep(StepPrice? Price, bool IsTuPo = false, string? Hindrance = null)
{
    public static readonly StationStep Top = new(Price: null);

    /// <summary>Whether the player can pay the price. The upgrade may still be blocked.</summary>
    public bool IsPaid => Price is { IsHeld: true };

    public bool IsReady => IsPaid && Hindrance is null;
}

/// <summary>Extensions of a station: who holds it, its gear, and its next upgrades.</summary>
public static class StationSteps
{
    private static MenKeConfigMgr Config => MenKeConfigMgr.Instance;

    public static bool IsHeld(this CSStationEntry station) => station.MenKeInfo.MenKeID != 0;

    public static MenKeInfo? Holder(this CSStationEntry station) => MenKeDataMgr.Instance.GetMenKeInfo(station.MenKeInfo.MenKeID);

    public static IEnumerable<CSStationEquipEntry> Pieces(this CSStationEntry station) => station.StationEquipList.Take(station.StationEquipCnt);

    public static int MinPieceLevel(this CSStationEntry station) => station.Pieces().Select(static piece => piece.Level).DefaultIfEmpty().Min();

    public static string SuitProgress(this CSStationEntry station, MenKeEquipSuitConfig suit) =>
        $"{station.Pieces().Count(piece => piece.Level >= suit.NeedLevel)}/4";

    public static bool HasReadyPiece(this CSStationEntry station) => station.Pieces().Any(piece => station.Step(piece).IsPaid);

    public static StationStep Step(this CSStationEntry station)
    {
        if (Config.GetCurStationUpgradeConfig(station.StationID, station.Level) is not { } now) return StationStep.Top;
        if (Config.GetCurStationUpgradeConfig(station.StationID, station.Level + 1) is not { } next) return StationStep.Top;
        return new(PriceOf(now.ItemID, now.ItemNum, now.CurrencyType, now.CurrencyNum), now.IsTuPo == 1, LevelHindrance(next.MinRoleLevel));
    }

    public static StationStep Step(this CSStationEntry station, CSStationEquipEntry piece)
    {
        if (Config.GetMenKeEquipConfig(station.StationID, piece.Slot, piece.Level) is not { } now) return StationStep.Top;
        if (Config.GetMenKeEquipConfig(station.StationID, piece.Slot, piece.Level + 1) is null) return StationStep.Top;
        var isAhead = Config.GetMenKeEquipSuitConfig(station.StationID, station.MinPieceLevel()) is { } aim && piece.Level > aim.NeedLevel
            && Config.GetMenKeEquipSuitConfigBySuitId(station.StationID, aim.SuitLevel + 1) is not null;
        return new(PriceOf(now.ItemID, now.ItemNum, now.CurrencyType, now.CurrencyNum), now.IsTuPo == 1, isAhead ? G.R(TextDefine.ID_MENKE_PIECE_AHEAD) : null);
    }

    /// <summary>Offers to buy the material if the player can't pay for any of the upgrades. Called before an upgrade of all at once.</summary>
    public static void OfferMaterial(IEnumerable<StationStep> steps)
    {
        var costs = steps.Where(static step => !step.IsTuPo).Select(static step => step.Price?.Item).OfType<Cost>().ToList();
        if (costs.Count > 0 && !costs.Exists(static cost => cost.IsMet)) costs.MinBy(static cost => cost.Need).Check();
    }

    private static StepPrice PriceOf(int item, int count, int currency, int amount) => new((uint)item, (uint)count, (uint)currency, (uint)amount);

    private static string? LevelHindrance(int level) =>
        DataCenterSys.Instance.m_curPlayerData?.Level < level ? G.R(TextDefine.ID_MENKE_NEED_LEVEL, level) : null;
}
