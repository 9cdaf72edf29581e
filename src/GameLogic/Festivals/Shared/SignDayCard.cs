/*
 * Draws one day of the sign-in week, with its claim delegate and late flag deciding the marks, the
 * state text and what a tap does.
 */
using Engine;

namespace Q9Game;

/// <summary>The card of a day in <see cref="SignDays"/>.</summary>
public sealed class SignDayCard : UIEventItem<SignDayCard>
{
    [Child] private RewardRow m_rewards;
    private ZorText m_textDay, m_textState, m_textName;
    private SceneObject m_goToday, m_goClaim, m_goLate;

    public void ShowDay(SignDay day, bool showsAll)
    {
        // A late day can have a claim and still not be due: it gets the late mark, not the today
        // or claim marks.
        var isDue = day.Claim is not null && !day.IsLate;
        m_textDay.Text = G.R(TextDefine.ID_LABEL_COMM_DAY_NO, day.Day);
        m_textState.Text = day.Claim is not null ? "" : G.R(day.IsTaken ? TextDefine.ID_LABEL_REWARD_TAKEN : TextDefine.ID_LABEL_ACHIEVE_UNDONE);
        m_rewards.SetSlots(day.Rewards.Awards().Take(showsAll ? int.MaxValue : 1), (slot, award) =>
        {
            slot.ShowAward(award, day.IsTaken, claim: isDue && !day.ShowsDetailsOnTap ? day.Claim : null);
            slot.IsReady = isDue;
        });
        // With three rewards on show, no single name would fit, so the text stays empty.
        var isSingle = !showsAll || day.Rewards.AwardItemCnt == 1;
        m_textName.Text = isSingle && day.Rewards.FirstAward() is { } only ? BootyHelper.GetBaseShowData(only).ItemName : "";
        m_goToday.SetActive(isDue);
        m_goClaim.SetActive(isDue);
        m_goLate.SetActive(day.Claim is not null && day.IsLate);
        BindClickEvent(_ =>
        {
            // Late days are claimed here too, as their slots receive no claim.
            if (day.Claim is not null)
                day.Claim();
            else if (day.Rewards.FirstAward() is { } first)
                EquipItem.ClickItemFunc(null, first);
        });
    }
}
