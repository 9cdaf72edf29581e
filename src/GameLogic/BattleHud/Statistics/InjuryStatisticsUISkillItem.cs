/*
 * Shows a skill's icon and name with its part of a given total, as a slider and as a percentage.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A learned skill's share of all damage.</summary>
public sealed class InjuryStatisticsUISkillItem : UIEventItem<InjuryStatisticsUISkillItem>
{
    private Image m_imgIcon;
    private ZorText m_textName, m_textProgress;
    private Slider m_sliderProgress;

    public void Init(RandomSkillLibraryConfig? config, ulong damage, ulong damageTotal)
    {
        BattleUIHelper.SetSkillItemInfo(config, m_imgIcon, m_textName);
        if (damageTotal == 0)
            return;

        // The cast prevents integer division, which would give 0 for any part below the total: 150
        // of 600 gives 0.25, shown as 25.00%.
        var share = (float)damage / damageTotal;
        m_sliderProgress.Value = share;
        m_textProgress.Text = $"{share * 100:F2}%";
    }
}
