using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Travel (MainHall/Travel). Pays heroes for the time that passes, stage by stage, and for stamina at once. What a stage of time brings at each level stands
/// in <see cref="PlayerExpConfig"/>; what a quick tour costs and brings, in the hero's next level of the story.
/// </summary>
public sealed class TourRules : Feature
{
    public TourRules()
    {
        On<CSDrawHangTourBootyReq, CSDrawHangTourBootyRes>(static (player, _, res) =>
        {
            var tour = player.Role.Get<IdleTour>();
            var prizes = IncomeOf(player.Role);
            Refusal.Unless(prizes.Length > 0, RefusalReason.NotYet);

            // The time in the unfinished stage is kept.
            tour.Start = GameServer.Now - (TravelTime(player.Role) % StageTime);
            player.Reward(res.BootyList, prizes);
            player.CountDeed(Deed.Tour);
            Push(player);
        });
        On<CSDrawQuickTourBootyReq, CSDrawQuickTourBootyRes>(static (player, _, res) =>
        {
            var level = QuickTour(player.Role);
            player.RecoverStamina();
            player.Pay(CurrencyType.CURRENCY_STMA, (uint)level.QuickTourTiLi);
            player.Reward(res.BootyList, Prize.Booty(level.TiLiTravelBootyID));
            player.CountDeed(Deed.Tour);
        });
    }

    /// <summary>Seconds of a stage.</summary>
    private static uint StageTime => Params.Of(FuncIdDef.GuaJiBootyAwardInterval);

    public override void FillRoleData(Role role, CSRoleData data) => (data.HaveGuaJiData, data.GuaJiData.IsOpen) = (1, 1);

    public override void OnRoleLogin(Player player) => Push(player);

    public override void OnHeartbeat(Player player)
    {
        if (Stages(player.Role) != player.Role.Get<IdleTour>().ToldStages)
            Push(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.LevelUp)
            Push(player);
    }

    /// <returns>The last open level of the story that has a quick tour. It says what a tour costs and brings.</returns>
    private static LevelBaseConfig QuickTour(Role role) =>
        Progress.Story.Last(level => level.QuickTourTiLi > 0 && role.Get<Progress>().IsOpen(level));

    /// <summary>Seconds since the income was last collected, up to the maximum that counts.</summary>
    private static uint TravelTime(Role role) => (uint)Math.Clamp((long)GameServer.Now - role.Get<IdleTour>().Start, 0, Params.Of(FuncIdDef.GuaJiMaxTime));

    private static uint Stages(Role role) => TravelTime(role) / StageTime;

    private static Prize[] IncomeOf(Role role) =>
    [
        .. from drop in Tables<PlayerExpConfig>.Get(row => row.Level == role.Base.Level).HangDropCurrency
           where drop.Num * Stages(role) > 0
           select new Prize((BootyItemType)Tables<CurrencyTypeConfig>.Get(row => row.CurrencyType == drop.Type).BootyType, 0, (uint)drop.Num * Stages(role)),
    ];

    private static void Push(Player player)
    {
        var tour = player.Role.Get<IdleTour>();
        tour.ToldStages = Stages(player.Role);
        player.Push<CSNotifyTourData>(push =>
        {
            push.StartTime = tour.Start;
            push.HangTourBooty.AddPrizes(IncomeOf(player.Role));
        });
    }

    private sealed class IdleTour
    {
        public uint Start = GameServer.Now;
        public uint ToldStages;
    }
}
