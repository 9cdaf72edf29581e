namespace Q9Game;

/// <summary>Events of the limited packs.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IChaoZhiLiBaoUI
{
    void ShowChaoZhiLiBaoUI();

    void UpdataChaoZhiLiBaoInfo();

    void UpdateUIMainPageRed();
}
