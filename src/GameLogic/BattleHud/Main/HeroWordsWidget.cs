using Engine;

namespace Q9Game;

/// <summary>Words below the hero, such as what has just struck him hard.</summary>
public sealed class HeroWordsWidget : UIWindowWidget
{
    /// <summary>Least distance of the words from the screen's edge.</summary>
    private const float c_margin = 12;

    private RectTransform m_rectPlate;
    private ZorText m_textWords;

    /// <param name="words">Empty to hide them.</param>
    public void ShowWords(string words)
    {
        m_rectPlate.SceneObject.SetActive(words.Length > 0);
        if (words.Length == 0 || ActorManager.Instance.CtrlActor is not { } hero)
            return;

        m_textWords.Text = words;
        transform.Position = UISys.ConvertToUISpace(hero.Position);
        var room = ((transform.ParentRect!.Rect.Width - m_rectPlate.Rect.Width) / 2) - c_margin;
        var place = transform.LocalPosition;
        transform.LocalPosition = place with { X = Math.Clamp(place.X, -Math.Max(0, room), Math.Max(0, room)) };
    }
}
