/*
 * Shows one attribute as name and value, less the base value from its table row, and hides itself
 * when too little remains.
 */
using ResDef;

namespace Q9Game;

/// <summary>An attribute of another player. One that he lacks is hidden.</summary>
public sealed class PlayerDetailAttrItem : UIWindowWidget
{
    private const float c_leastShown = 0.1f;

    private ZorText m_textAttrName, m_textAttrVal;

    public void Init(AttrDataConfig cfg, double attrValue)
    {
        attrValue -= cfg.FightValCalcBase;
        gameObject.SetActive(attrValue >= c_leastShown);
        m_textAttrName.Text = cfg.AttrName;
        // A remainder of 0.5 is shown as "1" for an amount, and 0.125 as "12.5%" for a percentage.
        m_textAttrVal.Text = cfg.IsShowPercent == 0 ? $"{Math.Max(1, Math.Floor(attrValue))}" : $"{Math.Round(attrValue * 100, 2)}%";
    }
}
