using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Rewards for each daily sign-in, and a progress bar with the rewards for the number of sign-ins.</summary>
public sealed class SignInWelfarePageUI() : WelfarePage(activity: null)
{
    private const int c_columns = 5;
    private const float c_rowHeight = 154;

    [Child] private RowList<RewardTile> m_days, m_totals;
    private Slider m_sliderDays;

    protected override int[] Events => [IWelfareUI_Event.SignInSucc];

    /// <summary>Fill of the progress bar, from 0 to 1. The bar has an equal section for each mark, with the mark in its middle.</summary>
    public static float GetBarFill(int signed, int[] marks)
    {
        if (marks.Length == 0)
            return 0;

        if (signed >= marks[^1])
            return 1;

        var next = Array.FindIndex(marks, mark => mark >= signed);
        var (from, start) = next == 0 ? (0, 0f) : (marks[next - 1], next - 0.5f);
        return float.Lerp(start, next + 0.5f, (float)(signed - from) / Math.Max(1, marks[next] - from)) / marks.Length;
    }

    protected override void Refresh()
    {
        m_banner.Line = G.R(TextDefine.ID_LABEL_WELFARE_SIGNED_DAYS, Data.CurSignDayNum);
        m_days.SetItems(Data.DaySignInData, static (tile, day) => ShowGift(tile, TierOf(TextDefine.ID_LABEL_SIGN_IN_DAY, day, Net.SignInDailyReq)));
        m_totals.SetItems(Data.TotalSignInData, static (tile, mark) => ShowGift(tile, TierOf(TextDefine.ID_LABEL_WELFARE_DAYS, mark, Net.SignInTotalReq)));
        m_sliderDays.Value = GetBarFill(Data.CurSignDayNum, [.. Data.TotalSignInData.Select(static mark => (int)mark.Day)]);
        // Scrolls to today's row.
        var today = Math.Max(0, Data.CurSignDayNum - (Data.IsCanSignIn(isDaily: true) ? 0 : 1));
        m_days.ScrollTo(today / c_columns * c_rowHeight);
    }

    /// <summary>Shows a gift. Precious ones don't glow here, so that the one to claim stands out.</summary>
    private static void ShowGift(RewardTile tile, Tier tier)
    {
        tile.GlowsFrom = ColorQuality.COLOR_GOLD;
        tile.ShowTier(tier);
    }

    private static Tier TierOf(TextDefine caption, CSSignActAwardDataEntry entry, Action<int> claim) =>
        new(G.R(caption, entry.Day), entry.BootyAwardList, Tier.StateOf((SignInStateType)entry.State), () =>
        {
            if (CheckInTime() && Offers.CheckRoom())
                claim(entry.Day);
        })
        {
            WaitingAction = () =>
            {
                if (CheckInTime() && entry.BootyAwardList.FirstAward() is { } first)
                    EquipItem.ClickItemFunc(null, first);
            },
        };

    private static bool CheckInTime() => Offers.Check(!Data.IsSignInEnd(), TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END_AWARD);
}
