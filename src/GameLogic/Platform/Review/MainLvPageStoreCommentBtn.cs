/*
 * Ties the store review button to StoreCommentDataMgr, which decides both visibility and red dot.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that asks for a store review.</summary>
public sealed class MainLvPageStoreCommentBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_STORE_COMMENT_GUIDE)
{
    protected override bool IsShown => StoreCommentDataMgr.Instance.CheckFuncOpen();

    protected override bool IsRed => StoreCommentDataMgr.Instance.CheckRedPoint();

    /// <summary>
    /// Both messages matter: the data holds the open and claimed states, the configuration whether
    /// Android shows the button.
    /// </summary>
    protected override int[] Events => [IStoreCommentUI_Event.UpdateStoreCommentData, IStoreCommentUI_Event.UpdateStoreCommentConfig];

    protected override void Open() => GameEvent.Get<IStoreCommentUI>().ShowStoreCommentUI();
}
