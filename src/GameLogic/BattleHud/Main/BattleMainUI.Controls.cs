using Engine;
using ResDef;

namespace Q9Game;

/// <summary>What the player leads his hero with: the stick, the moves, the machines and the retainers' cards.</summary>
public sealed partial class BattleMainUI
{
    private RectTransform m_goSkillNode, m_tfSummonNode, m_tfMenKeNode, m_tfUniqueSkillNode;
    private SceneObject m_textKeys;
    private WuXueSkillWidget? m_moves;
    private UniqueSkillShowWidget? m_uniqueSkillShow;
    private BattleSummonBtnWidget? m_summonBtn;
    private BattleMenKeWidget? m_menKeCards;

    /// <summary>On the immortal path and in the small games the hero brings nothing of his own.</summary>
    private static bool HasOwnArts => !Battle.IsXianDaoXunDan() && !Battle.IsMiniGameBattleLevel();

    public void SetRoyalActive(bool active)
    {
        SetSteering(active);
        m_tfSummonNode.SceneObject.SetActive(active);
    }

    private void SetSteering(bool active)
    {
        m_touchView.Show(active);
        m_tfBianShenNode.SceneObject.SetActive(active);
        m_goSkillNode.SceneObject.SetActive(active && (Battle.IsPvp() || FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_BATTLE_SKILL)));
    }

    /// <summary>For a new hero's first seconds in a battle, or until the stick is dragged.</summary>
    private void NameKeys()
    {
        m_textKeys.SetActive(ZorPlatform.m_isPcOrEditor && DataCenterSys.Instance.m_curPlayerData is { Level: 1 });
        AddUIEvent(IBattleLogic_Event.StartTouchMove, () => m_textKeys.SetActive(false));
        this.Later(10, () => m_textKeys.SetActive(false));
    }

    private void CreateControls()
    {
        if (!HasOwnArts || Battle.GetMainPlayerEntity() is not { CreateData.m_playerParam: { } hero }) return;
        (m_moves ??= CreateWidgetByType<WuXueSkillWidget>(m_goSkillNode)).RefreshSkillInfo();
        if (hero.m_zhaoShiList.Any(static move => move.m_skillID != 0))
            m_uniqueSkillShow ??= CreateWidgetByType<UniqueSkillShowWidget>(m_tfUniqueSkillNode, false);
        if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_MEN_KE) && hero.m_allMenKeList.Count > 0)
            m_menKeCards ??= CreateWidgetByType<BattleMenKeWidget>(m_tfMenKeNode);
        if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_SHEN_JI) && !Battle.IsGodTree())
            m_summonBtn ??= CreateWidgetByType<BattleSummonBtnWidget>(m_tfSummonNode);
    }
}
