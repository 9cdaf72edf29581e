/*
 * Draws one card of the battle hand: the retainer's battle icon, turned about the z axis by the
 * angle that BattleMenKeWidget works out.
 */
using Engine;

namespace Q9Game;

/// <summary>A retainer's card.</summary>
public sealed class BattleMenKeCardItem : UIWindowWidget
{
    private Image m_imgKaPaiIcon;

    public void Init(int menKeId, float angle)
    {
        UICommonCfg.SetSprite(m_imgKaPaiIcon, MenKeConfigMgr.Instance.GetMenKeBaseConfig(menKeId)?.IconInBattle);
        transform.LocalEuler = new(0, 0, angle);
    }
}
