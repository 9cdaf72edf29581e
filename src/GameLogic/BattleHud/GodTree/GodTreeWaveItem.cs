/*
 * Places a stage's icon in the strip through Init, after which SetSelectState marks it as current
 * or not and animates its scale whenever the page changes stage.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Icon of a stage in the strip of stages.</summary>
public sealed class GodTreeWaveItem : UIWindowWidget
{
    private Image m_imgWave;
    private SceneObject m_goCurrent;

    public void Init(LevelWaveConfig wave, float x)
    {
        UICommonCfg.SetSprite(m_imgWave, wave.WaveShowIcon);
        transform.AnchoredPosition = new(x, 0);
    }

    public void SetSelectState(bool isCurrent, float scale, float seconds)
    {
        m_goCurrent.SetActive(isCurrent);
        Tweens.Scale(transform, new(scale), seconds);
    }
}
