/*
 * Adds the emoji page in multiplayer battles other than PvP, and the transformation page if the
 * hero has any transformation to use. CreateHeroButtons can be called repeatedly: existing pages
 * are kept, and the transformation page is refreshed each time while CanTransform holds.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The hero's transformation, and what he can show those who fight with him.</summary>
public sealed partial class BattleMainUI
{
    private RectTransform m_tfBianShenNode, m_tfEmojiNode;
    private BattleBianShenPage? m_battleBianShenPage;
    private BattleEmojiPage? m_battleEmojiPage;

    private static bool CanTransform => HasOwnArts && !Battle.IsPvp() && FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_BIANSHEN)
        && Battle.GetMainPlayerEntity() is { CreateData.m_playerParam.m_allBianShenList.Count: > 0 };

    private void CreateHeroButtons()
    {
        if (Battle.IsMulti() && !Battle.IsPvp()) m_battleEmojiPage ??= CreateWidgetByType<BattleEmojiPage>(m_tfEmojiNode);
        if (CanTransform) (m_battleBianShenPage ??= CreateWidgetByType<BattleBianShenPage>(m_tfBianShenNode)).RefreshUI();
    }
}
