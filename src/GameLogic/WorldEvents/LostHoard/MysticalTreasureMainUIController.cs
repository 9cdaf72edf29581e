/*
 * Links the lost hoard to the rest of the game: one event opens its window, another its table of
 * chances, and a button on the world map raises the first. OnTreasureDataChanged tells the button
 * and the window that the stored data has changed.
 */
using ResDef;

namespace Q9Game;

/// <summary>Events of the lost hoard.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IMysticalTreasureUI
{
    void OnTreasureDataChanged();
}

/// <summary>Opens the lost hoard and its rules.</summary>
public sealed class MysticalTreasureMainUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<MysticalTreasureMainUI>(IWelfareUI_Event.ShowMysticalTreasureUI);
        // The table is built when the event comes, so it uses the configuration stored at that
        // time.
        GameEvent.AddListener(IWelfareUI_Event.ShowMysticalTreasureRuleUI, static () => ChanceUI.Open(
            G.R(TextDefine.ID_LABEL_MYSTICAL_TREASURE_INFO_CONTENT),
            MysticalTreasureDataMgr.Instance.ConfigList.Where(static cell => cell.BootyAwardList.AwardItemCnt > 0).Select(static cell =>
            {
                // Cells without awards are filtered out before this. Five pieces of a prize read
                // as its name and "x5", next to the cell's rate.
                var prize = BootyHelper.GetBaseShowData(cell.BootyAwardList);
                return new TextPair($"{prize.ItemName} x{prize.Num}", cell.ShowRate);
            })));
    }
}

/// <summary>Button of the world map that opens the lost hoard.</summary>
public sealed class MainLvPageJinaghuTreasureBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_JIANGHU_ACT, ActivityType.ACTIVITY_TYPE_JIANGHU_ACT)
{
    protected override bool IsShown => base.IsShown && MysticalTreasureDataMgr.Instance.Config.CellCnt > 0;

    protected override bool IsRed => MysticalTreasureDataMgr.Instance.EntranceRedPointCheck();

    protected override int[] Events => [IMysticalTreasureUI_Event.OnTreasureDataChanged];

    protected override void Open()
    {
        // UpdateTreasureData changes the dot only after this first viewing.
        MysticalTreasureDataMgr.Instance.MarkViewed();
        GameEvent.Get<IWelfareUI>().ShowMysticalTreasureUI();
    }
}
