/*
 * Creates the retainers' card widget at most once, and only where their function is open and the
 * mode isn't a mini game or XianDao.
 */
using Engine;
using ResDef;

namespace Q9Game;

public sealed partial class BattleMainUI
{
    private RectTransform m_tfMenKeNode;
    private BattleMenKeWidget? m_menKeCards;

    private void CreateMenKeCards()
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_MEN_KE) || Battle.IsMiniGameBattleLevel() || Battle.IsXianDaoXunDan()) return;
        m_menKeCards ??= CreateWidgetByType<BattleMenKeWidget>(m_tfMenKeNode);
    }
}
