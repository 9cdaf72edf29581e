/*
 * Handles the client's requests to recruit, place and upgrade retainers, and turns the resulting
 * Retinue into attributes, battle data and messages. The constructor registers the handlers
 * through OnRetinueRequest, which runs the change and then sends the whole state again. Upgrades
 * of stations and gear are first described as a Step, with price and effect, by StepOf or
 * StepsOfGear. BuyUpgrade then buys one such step, and BuyUpgrades repeats this while a step can
 * be paid. A null Step stands for an upgrade that can't be had now.
 */
using net;
using ProtoBase;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Retainers (Retainers/Roster, Retainers/Stations, Retainers/Album). Recruits, places and upgrades retainers, their stations and the stations' gear.
/// </summary>
public sealed class MenKeRules : Feature
{
    public MenKeRules()
    {
        OnRetinueRequest<CSMenKeActivateReq, CSMenKeActivateRes>(static (player, retinue, req) =>
        {
            var row = Tables<MenKeBaseConfig>.Get(row => row.MenKeID == req.MenKeID);
            Refusal.Unless(retinue.Stars.TryAdd(row.MenKeID, 1), RefusalReason.DoneAlready);
            player.Pay(row.ActivateItemID, (uint)row.ActivateItemNum);
        });
        OnRetinueRequest<CSMenKeSetStationReq, CSMenKeSetStationRes>(static (_, retinue, req) =>
        {
            Refusal.Unless(retinue.Stars.ContainsKey(req.MenKeID), RefusalReason.NotOwned);
            // A retainer holds one station at most, so placing one who already has a station is
            // refused, even for that same station.
            Refusal.Unless(retinue.Stations.TrueForAll(station => station.Holder != req.MenKeID), RefusalReason.DoneAlready);
            // Only the holder changes. Level and gear belong to the station, so a new holder takes
            // them over from the one before.
            Find(retinue.Stations, req.TargetStationID).Holder = req.MenKeID;
        });
        OnRetinueRequest<CSMenKeUpgradeReq, CSMenKeUpgradeRes>(static (player, retinue, req) =>
        {
            Refusal.Unless(retinue.Stars.TryGetValue(req.MenKeID, out var stars), RefusalReason.NotOwned);
            // The first row found is that of the current stars and holds the price, so the table
            // must be in ascending order of level. With 3 stars of 5, rows 3, 4 and 5 remain; with
            // 5 stars only one does, and there is nothing left to buy.
            var rows = Tables<MenKeUpgradeConfig>.Rows.FindAll(row => row.MenKeID == req.MenKeID && row.Level >= stars);
            Refusal.Unless(rows.Count > 1, RefusalReason.TooMany);
            player.PayEither([.. rows[0].ConsumeItemList.Select(static item => ((uint)item.ItemID, (uint)item.ItemNum))]);
            retinue.Stars[req.MenKeID]++;
        });
        OnRetinueRequest<CSMenKeStationUpgradeReq, CSMenKeStationUpgradeRes>(static (player, retinue, req) =>
            BuyUpgrade(player, StepOf(player, Find(retinue.OccupiedStations(), req.StationID))));
        // The reason is used only when no station has a step: one station at its last level is
        // enough for HighestLevel, otherwise the hero's level is too low or no station is
        // occupied.
        OnRetinueRequest<CSMenKeStationAutoUpgradeReq, CSMenKeStationAutoUpgradeRes>(static (player, retinue, _) =>
            BuyUpgrades(
                player,
                retinue.OccupiedStations().Select(station => StepOf(player, station)),
                retinue.OccupiedStations().Any(static station => station.Row(1) is null) ? RefusalReason.HighestLevel : RefusalReason.NotYet));
        // A slot outside the gear gives null here, which BuyUpgrade refuses like a piece that
        // can't be upgraded.
        OnRetinueRequest<CSMenKeEquipUpgradeReq, CSMenKeEquipUpgradeRes>(static (player, retinue, req) =>
            BuyUpgrade(player, StepsOfGear(Find(retinue.OccupiedStations(), req.StationID)).ElementAtOrDefault(req.Slot)));
        OnRetinueRequest<CSMenKeEquipAutoUpgradeReq, CSMenKeEquipAutoUpgradeRes>(static (player, retinue, req) =>
            BuyUpgrades(player, StepsOfGear(Find(retinue.OccupiedStations(), req.StationID)), RefusalReason.HighestLevel));
    }

    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => role.Get<Retinue>().Attributes();

    public override void FillBattleData(Role role, CSActorBattleData fighter)
    {
        var retinue = role.Get<Retinue>();
        var data = fighter.PlayerData.BaseData.BattleMenKeData;
        data.QualitySuitLevel = retinue.QualitySuit();
        foreach (var station in retinue.OccupiedStations())
        {
            // The weakest piece decides: levels 5, 5, 4 and 5 count as 4. FindLast picks the
            // highest suit reached only if the rows ascend by NeedLevel.
            var suit = station.Suits().FindLast(row => row.NeedLevel <= station.Pieces.Min())?.SuitLevel ?? 0;
            data.MenKeList.Add(new()
            {
                StationID = station.Id,
                MenKeID = station.Holder,
                Level = retinue.Stars[station.Holder],
                EquipSuitLevel = suit,
            });
        }
    }

    /// <summary>
    /// Sends full lists and not changes, which is why OnRetinueRequest can call it after any
    /// request.
    /// </summary>
    public override void OnRoleLogin(Player player)
    {
        var retinue = player.Role.Get<Retinue>();
        player.Push<CSNotifyMenKeData>(push =>
        {
            push.IsAll = 1;
            foreach (var (id, stars) in retinue.Stars)
                push.MenKeList.Add(new() { MenKeID = id, Level = stars });
        });
        player.Push<CSNotifyMenKeStationData>(push =>
        {
            push.QualitySuitLevel = retinue.QualitySuit();
            push.LevelSuitID = retinue.LevelSuit()?.SuitID ?? 0;
            push.FightVal = Strength.FightValue(retinue.Attributes());
            foreach (var station in retinue.Stations)
            {
                var entry = push.StationList.AddNew();
                entry.StationID = station.Id;
                entry.Level = station.Level;
                entry.MenKeInfo = new() { MenKeID = station.Holder, Level = retinue.Stars.GetValueOrDefault(station.Holder) };
                // An empty station is still listed with its level, but without its gear.
                if (station.Holder == 0)
                    continue;

                foreach (var (slot, level) in station.Pieces.Index())
                    entry.StationEquipList.Add(new() { Slot = slot, Level = level });
            }
        });
    }

    /// <summary>
    /// Callers that pass OccupiedStations get the same refusal for an empty station as for an
    /// unknown id.
    /// </summary>
    private static Retinue.Station Find(IEnumerable<Retinue.Station> stations, int id) =>
        stations.FirstOrDefault(station => station.Id == id) ?? throw new Refusal(RefusalReason.NotYet);

    /// <returns>The station's next upgrade; null at the last level, and when the hero's own level is too low.</returns>
    private static Step? StepOf(Player player, Retinue.Station station) => station.Row() is { } row && station.Row(1)?.MinRoleLevel <= player.Role.Base.Level
        ? new(station.Level, row.IsTuPo == 1, new(row.ItemID, row.ItemNum, row.CurrencyType, row.CurrencyNum), () => station.Level++)
        : null;

    /// <summary>The next upgrade of each piece; null for none. A piece that is past the next suit waits for the others, unless that suit is the last.</summary>
    private static IEnumerable<Step?> StepsOfGear(Retinue.Station station) => station.Pieces.Select((level, slot) =>
    {
        // The list pattern needs two suits above the weakest piece; with only one left, nothing is
        // held back. If the weakest piece is at 3 and suits need 4 and 8, a piece at 4 may still
        // rise to 5, and one at 5 must wait.
        var isAhead = station.Suits().FindAll(suit => suit.NeedLevel > station.Pieces.Min()) is [var aim, _, ..] && level > aim.NeedLevel;
        // The next level's row only has to exist. The price and the break-through mark come from
        // the current level's row.
        return isAhead || station.Piece(slot, 1) is null || station.Piece(slot) is not { } row
            ? null
            : new Step(level, row.IsTuPo == 1, new(row.ItemID, row.ItemNum, row.CurrencyType, row.CurrencyNum), () => station.Pieces[slot]++);
    });

    /// <summary>
    /// Charges before it raises the level, so a charge that throws leaves the level as it was.
    /// </summary>
    private static void BuyUpgrade(Player player, Step? step)
    {
        Refusal.Unless(step is not null, RefusalReason.NotYet);
        step.Price.Charge(player);
        step.Apply();
    }

    /// <summary>Buys upgrades, lowest first, while the hero can pay. Break-throughs must be bought one by one.</summary>
    /// <param name="whyNone">Why there may be no upgrade at all.</param>
    private static void BuyUpgrades(Player player, IEnumerable<Step?> steps, RefusalReason whyNone)
    {
        // Names the nearest obstacle: a plain step exists but can't be paid, only break-throughs
        // are left, or there is no step at all.
        Refusal.Unless(Next() is not null, steps.Any(static step => step is { IsTuPo: false }) ? RefusalReason.NotEnough
            : steps.Any(static step => step is not null) ? RefusalReason.AdvanceFirst
            : whyNone);
        // The steps must be a lazy query, since each call of Next builds them anew from the
        // current levels. From a finished list the loop would go on buying the same step at its
        // old price.
        while (Next() is { } step)
            BuyUpgrade(player, step);

        // MinBy gives null when no step qualifies, which ends the loop. Of equal levels the first
        // one is taken.
        Step? Next() => steps.Where(step => step is { IsTuPo: false } && step.Price.IsMet(player)).MinBy(static step => step!.Level);
    }

    /// <summary>
    /// A refusal thrown by the change skips the messages below it, so they only report changes that
    /// went through.
    /// </summary>
    private void OnRetinueRequest<TReq, TRes>(Action<Player, Retinue, TReq> change) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage =>
        On<TReq, TRes>((player, req, _) =>
        {
            change(player, player.Role.Get<Retinue>(), req);
            OnRoleLogin(player);
            player.PushStrength();
        });

    /// <summary>An upgrade that can be bought.</summary>
    /// <param name="IsTuPo">Whether it is a break-through.</param>
    private sealed record Step(int Level, bool IsTuPo, Price Price, Action Apply);
}
