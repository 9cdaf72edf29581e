namespace Q9Game;

/// <summary>Uses a book: learns its art, or offers to exchange the book if the player knows the art already.</summary>
public static class WuXueBook
{
    public static void Read(GoodsInfo book)
    {
        if (ItemConfigMgr.Instance.GetGoodsConfig((int)book.ItemID)?.Func.ArrFuncParam is not [var artId, var bootyId, ..])
            return;

        if (!PlayerWuXueData.Own.CheckIsActive((uint)artId))
        {
            WuXueNetMgr.Instance.StudyWuXueReq((uint)artId);
            return;
        }

        if (BootyConfigMgr.Instance.GetBootyConfigByBootyID(bootyId) is not [var booty, ..])
            return;

        var art = WuXueConfigMgr.Instance.GetWuXueConfigByWuXueID((uint)artId);
        var trade = BootyHelper.GetBaseShowData(booty);
        var question = G.R(TextDefine.ID_LABEL_WUXUE_EXCHANGE_GOOD, art?.Name ?? "", trade.ItemName, trade.Num);
        Question.Ask(TextDefine.ID_LABEL_COMM_TIP, question, () => ShopNetMsgMgr.Instance.ItemUseReq(book.ItemGID, 1, book.ItemID));
    }
}
