/*
 * Shows one element's toughness in two states: unbroken, with a ring for what is left, or broken,
 * with a countdown. BossHpBarWidget calls Init for the elements that its boss has toughness for,
 * and UpdateData with each HP change that it shows. State and seconds are worked out anew in each
 * call from the gauge's LastBreakTime and the battle clock, so no timer is kept.
 */
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>A boss's toughness against an element. While it is broken, shows the seconds until it recovers.</summary>
public sealed class BossBuffItem : UIWindowWidget
{
    private Image m_imgBuffIcon, m_imgBuffBreakIcon, m_imgBuffBg, m_imgBuffBgBreak;
    private ZorText m_textTime;
    private ElementToughness? m_elementToughness;
    private ActorData? m_actorData;

    public void Init(ActorData actorData, ElementToughness toughness)
    {
        m_actorData = actorData;
        m_elementToughness = toughness;
        Show(true);
        UpdateData();
    }

    public void UpdateData()
    {
        // BossHpBarWidget updates all its items, even those that have had no Init because the boss
        // lacks the element.
        if (m_elementToughness is not { } gauge)
            return;

        var recover = GetRecoverTime(gauge.EleType);
        // Whole seconds, rounded up: recovery 10, broken at 30, now 33.4 gives 7, and the ring
        // below stands at 0.7.
        var left = MathF.Ceiling(recover + gauge.LastBreakTime.AsFloat() - BattleCoreSys.Instance.GetBattleTime());
        // A time of zero means no break yet. Without this test, an untouched gauge with recovery
        // 10 would count as broken at battle time 4.
        var isBreak = gauge.LastBreakTime > FP.Zero && left > 0;
        m_imgBuffIcon.SceneObject.SetActive(!isBreak);
        m_imgBuffBg.SceneObject.SetActive(!isBreak);
        m_imgBuffBreakIcon.SceneObject.SetActive(isBreak);
        m_imgBuffBgBreak.SceneObject.SetActive(isBreak);
        m_textTime.SceneObject.SetActive(isBreak);
        if (isBreak)
        {
            m_textTime.Text = $"{left}{G.R(TextDefine.ID_LABEL_BUFF_SECONDS)}";
            m_imgBuffBgBreak.FillAmount = left / recover;
        }
        else
        {
            // The ring shows what is left of all bars together.
            m_imgBuffBg.FillAmount = (gauge.ToughnessCount - 1 + ((float)gauge.Toughness / gauge.MaxToughness)) / gauge.MaxToughnessCount;
        }
    }

    private float GetRecoverTime(ElementType element) => m_actorData?.AttrData is not { } data ? 0 : element switch
    {
        ElementType.ELE_METAL => data.MetalToughnessRecoverTime.AsFloat(),
        ElementType.ELE_WOOD => data.WoodToughnessRecoverTime.AsFloat(),
        ElementType.ELE_WATER => data.WaterToughnessRecoverTime.AsFloat(),
        ElementType.ELE_FIRE => data.FireToughnessRecoverTime.AsFloat(),
        _ => 0,
    };
}
