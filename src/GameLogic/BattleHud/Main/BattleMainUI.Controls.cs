using System.Numerics;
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
    private const float c_buttonsAlpha = 0.3f, c_fadePerSecond = 4;

    /// <summary>Seconds until the next look for actors behind the buttons. Once translucent the buttons stay so for longer and don't flicker.</summary>
    private const float c_lookGap = 0.2f, c_clearTime = 1;

    /// <summary>Number of common foes that hide as much as a boss.</summary>
    private const int c_crowd = 4;

    /// <summary>Where those stand whom the buttons of the moves and of the machine hide, as shares of the screen.</summary>
    private static readonly Rect[] s_hiddenAreas = [new(0.64f, 0, 0.4f, 0.24f), new(0.78f, 0.24f, 0.26f, 0.16f)];

    private readonly List<GameActor> m_behindButtons = [];
    private float m_nextLook;
    private bool m_areButtonsHiding;
    private float m_buttonsAlpha = 1;
    private RectTransform m_goSkillNode, m_tfSummonNode, m_tfMenKeNode, m_tfUniqueSkillNode, m_tfBianShenNode, m_tfEmojiNode;
    private SceneObject m_goKeys;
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

    /// <summary>Emotes are for teammates.</summary>
    private static bool HasEmotes => Battle.IsMulti() && !Battle.IsPvp();

    public void SetRoyalActive(bool active)
    {
        SetSteering(active);
        m_tfSummonNode.SceneObject.SetActive(active);
    }

    private static bool IsOpen(FuncType func) => FuncOpenMgr.Instance.CheckFuncOpen(func);

    private void SetSteering(bool active)
    {
        m_touchView.Show(active);
        m_tfBianShenNode.SceneObject.SetActive(active);
        m_goSkillNode.SceneObject.SetActive(active && HasUltimateButtons);
    }

    private void CreateControls()
    {
        if (OwnHero is null) return;
        (m_moves ??= CreateWidgetByType<WuXueSkillWidget>(m_goSkillNode)).RefreshSkillInfo();
        if (ShowsUltimateBanner) m_uniqueSkillShow ??= CreateWidgetByType<UniqueSkillShowWidget>(m_tfUniqueSkillNode, visible: false);
        if (HasRetainers) m_menKeCards ??= CreateWidgetByType<BattleMenKeWidget>(m_tfMenKeNode);
        if (HasMachines) m_summonBtn ??= CreateWidgetByType<BattleSummonBtnWidget>(m_tfSummonNode);
    }

    /// <summary>Creates the emoji and transformation buttons. Called again when the player steers another hero.</summary>
    private void CreateHeroButtons()
    {
        if (HasEmotes) m_battleEmojiPage ??= CreateWidgetByType<BattleEmojiPage>(m_tfEmojiNode);
        if (CanTransform) (m_battleBianShenPage ??= CreateWidgetByType<BattleBianShenPage>(m_tfBianShenNode)).RefreshUI();
    }

    /// <summary>The grounds of the buttons at the lower right turn translucent while a teammate, the escorted cart, a boss, an elite or a crowd is behind them.</summary>
    private void ShowActorsBehindButtons()
    {
        if (GameTime.time >= m_nextLook)
        {
            m_areButtonsHiding = AreButtonsHidingActors();
            m_nextLook = GameTime.time + (m_areButtonsHiding ? c_clearTime : c_lookGap);
        }

        var step = c_fadePerSecond * GameTime.deltaTime;
        m_buttonsAlpha += Math.Clamp((m_areButtonsHiding ? c_buttonsAlpha : 1) - m_buttonsAlpha, -step, step);
        m_moves?.SetButtonsAlpha(m_buttonsAlpha);
        m_summonBtn?.SetGroundAlpha(m_buttonsAlpha);
    }

    private bool AreButtonsHidingActors()
    {
        m_behindButtons.Clear();
        ActorManager.Instance.GetActorsByType(ActorType.eGamePlayer, m_behindButtons);
        ActorManager.Instance.GetActorsByType(ActorType.eEscortCar, m_behindButtons);
        ActorManager.Instance.GetActorsByType(ActorType.eMonster, m_behindButtons);
        m_behindButtons.RemoveAll(static actor => actor.IsCtrlActor || IsFence(actor) || !IsHidden(ScreenEdge.GetViewportPos(actor.Position)));
        return m_behindButtons.Count >= c_crowd || m_behindButtons.Exists(static actor => actor is not GameMonster foe || foe.IsBoss() || foe.IsElite());
    }

    private static bool IsFence(GameActor actor) =>
        actor.BindEntity is MonsterEntity { Cfg.Type: (byte)MonsterType.MonsterFenceType or (byte)MonsterType.MonsterSpecialFenceType };

    private static bool IsHidden(Vector2 place) => Array.Exists(s_hiddenAreas, area => area.Contains(place));

    /// <summary>Shows the keyboard hints to players of level 1, for ten seconds or until they move the hero or a skill choice opens.</summary>
    private void ShowKeyHints()
    {
        m_goKeys.SetActive(ZorPlatform.m_isPcOrEditor && DataCenterSys.Instance.m_curPlayerData is { Level: 1 });
        WatchUIEvents(HideKeyHints, IBattleLogic_Event.StartTouchMove, IBattleLogic_Event.BreakTouchMove);
        this.InvokeAfter(10, HideKeyHints);
    }

    private void HideKeyHints() => m_goKeys.SetActive(false);
}
