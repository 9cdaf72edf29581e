using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows the skills and buffs that the hero has for the tier's boss. In the battle against the boss it is the pause window.</summary>
public sealed class MysticalGrottoSkillUI : BattlePauseUI
{
    /// <summary>Number of slots that are always shown, empty or not.</summary>
    private const int c_slots = 6;
    /// <summary>Height of the buttons for a pause, which are hidden outside the battle.</summary>
    private const float c_pauseHeight = 180;

    [Child] private SkillTiles m_attacks, m_defences;
    private RectTransform m_frame;
    private SceneObject m_goPause;

    private static MysticalGrottoDataMgr Grotto => MysticalGrottoDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public void Init()
    {
        // Further taps while the window loads call this again.
        if (m_goPause.ActiveSelf)
            m_frame.Height -= c_pauseHeight;

        m_goPause.SetActive(false);
        var attacks = Grotto.Skills.Where(SkillTile.IsAttack);
        m_attacks.ShowSkills(Grotto.WeaponSkill is { } weapon && Grotto.IsRunning ? attacks.Append(weapon) : attacks, c_slots);
        ShowBuffs(Grotto.GetGridAllBuff());
    }

    public void BattleInit() => Pause();

    /// <summary>Does nothing: <see cref="Init"/> or <see cref="BattleInit"/> fills the window.</summary>
    protected override void OnCreate()
    {
    }

    protected override void ShowProgress()
    {
        m_attacks.ShowSkills(BattleUIHelper.GetOwnSkills(RandomSkillClasifyType.RandomSkillFuncATKType).Take(c_slots), c_slots);
        ShowBuffs(Grotto.GetGridAllBuff().Take(c_slots));
    }

    private void ShowBuffs(IEnumerable<MysticalGrottoCostConfig> buffs) =>
        m_defences.SetItems(buffs.Select(MysticalGrottoDataMgr.GetBuffDisplay), static (tile, buff) => tile.ShowPicture(buff.Icon, buff.Name ?? ""), c_slots);
}
