/*
 * Shows one FestivalTask with its progress, rewards and state. ShowTask can be called again with
 * another task, since the buttons act on the one stored last.
 */
using Engine;

namespace Q9Game;

/// <summary>A task or tier: what it asks, how far the player is, and what it earns.</summary>
public sealed class FestivalTaskRow : UIWindowWidget
{
    [Child] private FestivalSlots m_rewards;
    [Child("m_sliderProgress/text")] private ZorText m_textProgress;
    private ZorText m_textTask;
    private Slider m_sliderProgress;
    private Button m_btnGet, m_btnHurry;
    private SceneObject m_goTaken, m_goNotYet;
    private FestivalTask? m_task;

    public void ShowTask(FestivalTask task)
    {
        (m_task, m_textTask.Text) = (task, task.Title);
        // Capped for display: progress 7 of 5 gives "5/5" and a full bar.
        var reached = Math.Min(task.Progress, task.Need);
        m_sliderProgress.SceneObject.SetActive(task.Need > 0);
        (m_sliderProgress.Value, m_textProgress.Text) = ((float)reached / Math.Max(1, task.Need), $"{reached}/{task.Need}");
        // A task's own drawing replaces the usual reward list, whose Rewards may then be null.
        if (task.ShowRewards is { } show) show(m_rewards);
        else m_rewards.ShowAwards(task.Rewards.Awards(), task.IsTaken);
        // Together with CanClaim and IsTaken this makes exactly one of the four show: get, hurry,
        // not yet or taken.
        var isOpen = !task.IsDone && !task.IsTaken;
        m_btnGet.SceneObject.SetActive(task.CanClaim);
        m_btnHurry.SceneObject.SetActive(isOpen && task.Hurry is not null);
        m_goNotYet.SetActive(isOpen && task.Hurry is null);
        m_goTaken.SetActive(task.IsTaken);
    }

    protected override void BindMemberProperty()
    {
        // Bound once; the task is read at the click, so a reused row claims the right one.
        m_btnGet.Clicked.Add(() => m_task?.Claim());
        m_btnHurry.Clicked.Add(() => m_task?.Hurry?.Invoke());
    }
}
