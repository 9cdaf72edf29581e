using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A prize that can be drawn. Bound to a <c>DrawCell</c> node of the template.</summary>
public sealed class DrawCell : UIWindowWidget
{
    /// <summary>Seconds of a flash, and how much a cell grows in a flash or a pulse, as a share of its size.</summary>
    private const float c_flashTime = 0.3f, c_flashSize = 0.14f, c_pulseSize = 0.25f;

    private const float c_takenShade = 0.6f, c_largeTag = 1.35f;

    [Child] private RewardItemEx m_prize;
    [Child] private ZorText? m_textAmount;
    private RectTransform m_tfBody;
    private Image m_imgLight, m_imgHolder;
    private SceneObject m_goTag, m_goGrand;
    private ZorText m_textTag;

    public RewardItemEx Prize => m_prize;

    /// <summary>Whether the cell shines, as that of the best prize does.</summary>
    public bool IsGrand { set => m_goGrand.SetActive(value); }

    /// <summary>Sprite behind the prize, where cells differ in it.</summary>
    public string Holder { set => UICommonCfg.SetSprite(m_imgHolder, value); }

    /// <param name="prizes">Only the first is shown. Not a received message itself but a copy, as messages are reused.</param>
    public void ShowPrize(CSBootyAwardList? prizes, string tag = "", bool isTaken = false)
    {
        var prize = prizes.FirstAward();
        m_prize.Show(prize is not null);
        ShowTag(tag);
        if (prize is null)
            return;

        m_prize.InitItem(prize);
        m_prize.SetDefalutCB(prize);
        m_prize.SetShowHadGetState(isTaken, c_takenShade);
    }

    /// <summary>Replaces the usual frame of the prize.</summary>
    public void ShowFrame(Func<ColorQuality, string> frameOf)
    {
        if (m_prize.ShowData is { } prize)
            m_prize.ShowPicture(prize.Icon, frameOf(prize.Quality));
    }

    public void ShowGlowFrom(ColorQuality lowest) => m_prize.ShowQualityEffect(m_prize.GetQuality() >= lowest);

    /// <summary>Shows an amount instead of goods.</summary>
    public void ShowAmount(string amount, string tag, bool hasLargeTag)
    {
        m_prize.Show(false);
        m_textAmount?.Text = amount;
        m_goTag.Transform.LocalScale = new Vector3(hasLargeTag ? c_largeTag : 1);
        ShowTag(tag);
    }

    /// <summary>Lights the cell for a moment.</summary>
    public void Flash() => Glow(c_flashTime, static time => (1 - time) * c_flashSize);

    /// <summary>Lights the cell, which swells once meanwhile.</summary>
    public void Pulse(float seconds, float size = c_pulseSize) => Glow(seconds, time => MathF.Sin(MathF.PI * MathF.Sqrt(time)) * size);

    private void ShowTag(string tag)
    {
        m_goTag.SetActive(tag.Length > 0);
        m_textTag.Text = tag;
    }

    private void Glow(float seconds, Func<float, float> growth)
    {
        Tweens.CancelAll(m_imgLight.SceneObject);
        Tweens.Value(m_imgLight, 0, 1, seconds, time =>
        {
            m_imgLight.Color = m_imgLight.Color with { A = 1 - (time * time) };
            m_tfBody.LocalScale = new Vector3(1 + growth(time));
        });
    }
}
