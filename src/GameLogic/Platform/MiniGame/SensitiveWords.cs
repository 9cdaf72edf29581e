using Engine;

namespace Q9Game;

/// <summary>Some hosts of mini-games want words hidden that may not be said there.</summary>
public static class SensitiveWords
{
    /// <summary>Puts stars in place of such a text while it is written.</summary>
    public static void Hide(InputField input)
    {
        if (!MiniGameLib.IsMiniGame() || !MiniGameLib.IsDyGame()) return;
        input.Changed.Add(text => MiniGameNested.Instance.SensitiveWordCheck(text, stars =>
        {
            if (!input.IsDestroyed && input.Text == text) input.Text = stars;
        }));
    }
}
