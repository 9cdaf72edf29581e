using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>
/// Sign-in (Gifts/SignIn). Thirty days to sign, one each day that the hero comes. Once he has taken all rewards, the round begins anew.
/// </summary>
public sealed class SignInRules : Festival
{
    /// <summary>Days in a round.</summary>
    private const int c_days = 30;

    /// <summary>Tally key: number of signed days for all time, whether the hero has signed for today. Other keys are days of <see cref="s_totals"/>.</summary>
    private const int c_signed = 0;

    /// <summary>The prizes of ten days.</summary>
    private static readonly Prize[] s_cycle =
        [Iron(20), Gold(5000), Pills(1), BronzeKeys(2), Jade(50), Notes(6), Sand(5), Treats(5), MovePages(2), GoldenKeys(1)];

    /// <summary>Further prizes by the number of signed days.</summary>
    private static readonly Dictionary<int, Prize> s_totals = new()
    {
        [3] = Jade(60),
        [7] = GoldenKeys(2),
        [14] = Notes(30),
        [21] = Tokens(5),
        [30] = GoldenKeys(10),
    };

    public SignInRules() : base(FuncType.FUNC_TYPE_SIGN)
    {
        OnClaim<CSDailySignActSignReq, CSDailySignActSignRes>((player, req) =>
        {
            Refusal.Unless(IsDue(player.Role, req.SignDay), RefusalReason.NotYet);
            AllTime(player.Role)[c_signed]++;
            return Today(player.Role).Take(c_signed, [PrizeOf(req.SignDay)]);
        });
        OnClaim<CSSignTotalLoginAwardReq, CSSignTotalLoginAwardRes>((player, req) =>
            AllTime(player.Role).Take(req.Day, [GetEntry(s_totals, req.Day)], AllTime(player.Role)[c_signed] >= req.Day));
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_SIGN_ACT];

    /// <summary>Begins a new round once all rewards are taken, but not on a day that he has signed already.</summary>
    protected override void PushProgress(Player player)
    {
        var tally = AllTime(player.Role);
        if (!Today(player.Role).Has(c_signed) && s_totals.Keys.All(days => tally.Has(days)))
            tally.Counts.Clear();

        player.Push<CSGetDailySignActDataRes>(push =>
        {
            push.SignDay = tally[c_signed];
            push.RefreshTime = (int)Season.StartOf(Season.Today.AddDays(1));
            for (var day = 1; day <= c_days; day++)
            {
                var entry = push.SignAwardBootyList.AddNew();
                var state = IsDue(player.Role, day) ? SignInStateType.SIGNIN_STATE_CAN : SignInStateType.SIGNIN_STATE_CANNOT;
                entry.Day = (short)day;
                entry.State = (byte)(day <= push.SignDay ? SignInStateType.SIGNIN_STATE_DONE : state);
                entry.BootyAwardList.AddPrizes(PrizeOf(day));
            }

            foreach (var (days, prize) in s_totals)
            {
                var entry = push.TotalSignAwardBootyList.AddNew();
                entry.Day = (short)days;
                entry.State = tally.StateOf(days, push.SignDay >= days);
                entry.BootyAwardList.AddPrizes(prize);
            }
        });
    }

    /// <summary>The prize of a day. It grows every ten days.</summary>
    private static Prize PrizeOf(int day)
    {
        var (round, place) = Math.DivRem(day - 1, s_cycle.Length);
        return s_cycle[place] with { Count = s_cycle[place].Count * (uint)(round + 1) };
    }

    private bool IsDue(Role role, int day) => day <= c_days && day == AllTime(role)[c_signed] + 1 && !Today(role).Has(c_signed);
}
