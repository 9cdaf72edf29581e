/*
 * Hosts the page with the time and score of the totem battle, whose countdown starts as soon as
 * this window is created. It also sets the battle music, both when it becomes visible and when a
 * level starts.
 */
using Engine;

namespace Q9Game;

/// <summary>HUD of the totem game: little more than the joystick.</summary>
public sealed class BattleMainSpecialUI : BattleHudUI<BattleMainSpecialUI>
{
    private RectTransform m_tfBattlePageNode;

    public override ModalType GetModalType() => ModalType.TransparentType;

    protected override void RegisterEvent()
    {
        AddUIEvent<int>(IBattleLogic_Event.OnStartLevel, static _ => PlayBgm());
        AddUIEvent<AddExpParam>(IBattleUI_Event.OnInsideExpChange, param =>
        {
            // A change with a Count of 0 or less plays no level-up effect.
            if (param.Count > 0)
                PlayLevelUp();
        });
    }

    protected override void OnCreate() => CreateWidgetByType<BattlePPTuTengPage>(m_tfBattlePageNode).StartTimer();

    protected override void OnVisible() => PlayBgm();

    private static void PlayBgm() => AudioSys.GameMgr.PlayBgmAsSet(c_battleBgm);
}
