/*
 * Shows one skill's icon with a light over it; both ways of switching the light go through
 * ShowOnSelect, so a new state replaces a fade still in progress.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A slot of the turntable.</summary>
public sealed class BattleTurnTableItem : UIWindowWidget
{
    private const float c_fadeTime = 0.3f;

    private Image m_imgIcon, m_imgOnSelect;
    private Tween m_ltDescr;

    public void Init(RandomSkillLibraryConfig config) => BattleUIHelper.SetSkillItemInfo(config, m_imgIcon);

    public void ShowOnSelect(bool isOn)
    {
        // A fade still running would go on changing the alpha, so it ends before white restores
        // full opacity.
        m_ltDescr.Cancel();
        m_imgOnSelect.Color = Color.White;
        m_imgOnSelect.SceneObject.SetActive(isOn);
    }

    /// <summary>Switches the light on or off, and lets it fade.</summary>
    public void ShowOnSelectEffect(bool isOn)
    {
        ShowOnSelect(isOn);
        m_ltDescr = Tweens.Alpha(m_imgOnSelect, 0, c_fadeTime).PingPong(1).Unscaled().Then(() => m_imgOnSelect.Color = Color.White);
    }

    protected override void BindMemberProperty() => m_imgOnSelect.SceneObject.SetActive(false);

    protected override void OnDestroy() => m_ltDescr.Cancel();
}
