namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IGoodSignUI
{
    void ShowGoodSignUI();

    void ShowGoodSignSelectUI(uint goodsID);

    void RefreshGoodSignSelectUI(uint goodsID);

    void SendSelectGoodToRefresh(uint goodsID);
}
