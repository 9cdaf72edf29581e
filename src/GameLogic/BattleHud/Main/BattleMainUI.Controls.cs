using BattleCore;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>
/// The player's controls. Each is created when the battle starts, if its property allows it for this hero and kind of battle; SetSteering hides them
/// while the hero isn't the player's to steer.
/// </summary>
public sealed partial class BattleMainUI
{
    private RectTransform m_goSkillNode, m_tfSummonNode, m_tfMenKeNode, m_tfUniqueSkillNode, m_tfBianShenNode, m_tfEmojiNode;
    private WuXueSkillWidget? m_moves;
    private UniqueSkillShowWidget? m_uniqueSkillShow;
    private BattleSummonBtnWidget? m_summonBtn;
    private BattleMenKeWidget? m_menKeCards;
    private BattleBianShenPage? m_battleBianShenPage;
    private BattleEmojiPage? m_battleEmojiPage;

    /// <summary>Whether the player steers a hero. As the lord of a city he only watches.</summary>
    private static bool ControlsHero => !Battle.IsRoyalBattleChengZhu();

    /// <summary>The hero's own equipment and skills; null in modes that don't use them.</summary>
    private static PlayerCreateParam? OwnHero => Battle.IsXianDaoXunDan() || Battle.IsMiniGameBattleLevel() ? null
        : Battle.GetMainPlayerEntity() is { CreateData.m_playerParam: { } hero } ? hero : null;

    private static bool HasUltimateButtons => Battle.IsPvp() || IsOpen(FuncType.FUNC_TYPE_BATTLE_SKILL);

    private static bool ShowsUltimateBanner => OwnHero is { } hero && hero.m_zhaoShiList.Any(static move => move.m_skillID != 0);

    private static bool HasRetainers => OwnHero is { m_allMenKeList.Count: > 0 } && IsOpen(FuncType.FUNC_TYPE_MEN_KE);

    private static bool HasMachines => OwnHero is not null && !Battle.IsGodTree() && IsOpen(FuncType.FUNC_TYPE_SHEN_JI);

    private static bool CanTransform => OwnHero is { m_allBianShenList.Count: > 0 } && !Battle.IsPvp() && IsOpen(FuncType.FUNC_TYPE_BIANSHEN);

    /// <summary>Whether the player can send emoji, which are for teammates.</summary>
    private static bool HasEmotes => Battle.IsMulti() && !Battle.IsPvp();

    /// <summary>Shows or hides all controls. The lord of a city in the royal battle has none.</summary>
    public void SetRoyalActive(bool active)
    {
        SetSteering(active);
        m_tfSummonNode.SceneObject.SetActive(active);
    }

    private static bool IsOpen(FuncType func) => FuncOpenMgr.Instance.CheckFuncOpen(func);

    /// <summary>Shows or hides the joystick, the moves and the transformation.</summary>
    private void SetSteering(bool active)
    {
        m_touchView.Show(active);
        m_tfBianShenNode.SceneObject.SetActive(active);
        m_goSkillNode.SceneObject.SetActive(active && HasUltimateButtons);
    }

    private void CreateControls()
    {
        if (OwnHero is null)
            return;

        (m_moves ??= CreateWidgetByType<WuXueSkillWidget>(m_goSkillNode)).RefreshSkillInfo();
        if (ShowsUltimateBanner)
            m_uniqueSkillShow ??= CreateWidgetByType<UniqueSkillShowWidget>(m_tfUniqueSkillNode, visible: false);

        if (HasRetainers)
            m_menKeCards ??= CreateWidgetByType<BattleMenKeWidget>(m_tfMenKeNode);

        if (HasMachines)
            m_summonBtn ??= CreateWidgetByType<BattleSummonBtnWidget>(m_tfSummonNode);
    }

    /// <summary>Creates the emoji and transformation buttons. Called again when the player steers another hero.</summary>
    private void CreateHeroButtons()
    {
        if (HasEmotes)
            m_battleEmojiPage ??= CreateWidgetByType<BattleEmojiPage>(m_tfEmojiNode);

        if (CanTransform)
            (m_battleBianShenPage ??= CreateWidgetByType<BattleBianShenPage>(m_tfBianShenNode)).RefreshUI();
    }
}
