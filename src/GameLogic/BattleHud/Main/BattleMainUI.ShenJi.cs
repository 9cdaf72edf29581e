/*
 * Creates the summon button at most once, if the function is open, the machine count isn't 0 and
 * the mode isn't the god tree.
 */
using Engine;
using ResDef;

namespace Q9Game;

public sealed partial class BattleMainUI
{
    private RectTransform m_tfSummonNode;
    private BattleSummonBtnWidget? m_summonBtn;

    private void CreateSummonButton()
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_SHEN_JI) || Battle.IsGodTree() || ShenJiDataMgr.Instance.ShenJiCnt == 0) return;
        m_summonBtn ??= CreateWidgetByType<BattleSummonBtnWidget>(m_tfSummonNode);
    }
}
