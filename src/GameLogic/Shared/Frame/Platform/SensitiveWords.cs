using Engine;

namespace Q9Game;

/// <summary>Word filter for input fields, for mini-game hosts that demand one.</summary>
public static class SensitiveWords
{
    /// <summary>Replaces a forbidden text with asterisks while the player types.</summary>
    public static void FilterInput(InputField input)
    {
        if (!MiniGameLib.IsMiniGame() || !MiniGameLib.IsDyGame())
            return;

        input.Changed.Add(text => MiniGameNested.Instance.SensitiveWordCheck(text, stars =>
        {
            if (!input.IsDestroyed && input.Text == text)
                input.Text = stars;
        }));
    }
}
