using Engine;

namespace Q9Game;

/// <summary>A die that rolls, and stops at a given value.</summary>
public sealed class RollDice : UIWindowWidget
{
    private const int c_faces = 6;

    /// <summary>Number of faces that are shown on the way, and degrees by which the picture turns.</summary>
    private const int c_turns = 8, c_spin = 540;

    public void Throw(int value, float seconds) => Tweens.Value(gameObject, 1, 0, seconds, left =>
    {
        UICommonCfg.SetSprite(gameObject.Get<Image>(), $"jhdmx_die_{((value - 1 + (int)(left * c_turns)) % c_faces) + 1}");
        transform.LocalEuler = new(0, 0, c_spin * left * left);
        transform.LocalScale = new(1 + (left / 2));
    });
}
