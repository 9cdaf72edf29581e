using Engine;

namespace Q9Game;

/// <summary>Progress bar with the time left, for a task or a training. Belongs on a <c>LabelledBar</c>.</summary>
public sealed class MenPaiTimeBar : UIWindowWidget
{
    [Child("text")] private ZorText m_text;

    /// <param name="start">Server seconds.</param>
    public void ShowTime(uint start, uint duration)
    {
        var left = TimeSpan.FromSeconds(Math.Clamp((long)start + duration - TimeUtil.GetServerSeconds(), 0, duration));
        gameObject.Get<Slider>()!.Value = 1 - ((float)left.TotalSeconds / Math.Max(1, duration));
        m_text.Text = $"{(int)left.TotalHours:00}:{left:mm\\:ss}";
    }
}
