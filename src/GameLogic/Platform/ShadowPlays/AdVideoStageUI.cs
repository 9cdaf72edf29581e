/*
 * Lists the videos and the boxes for watching several, and shows the overall progress on a slider.
 * Refresh runs when the window is created and on each UpdateAdVideoPgAwardUIData event. It redraws
 * everything from WelfareDataMgr, reusing the rows and boxes held in the two lists.
 */
using Engine;

namespace Q9Game;

/// <summary>The video rewards: the list of videos, and the boxes for watching several.</summary>
public sealed class AdVideoStageUI : UIWindow
{
    private readonly List<AdVideoStageItem> m_items = [];
    private readonly List<AdVideoStageBoxItem> m_boxes = [];
    [Child("m_scroll/Viewport/m_tfContent")] private RectTransform m_tfContent;
    [Child("m_scroll/Viewport/m_tfContent/m_itemVideo")] private SceneObject m_itemVideo;
    private RectTransform m_tfBoxes;
    [Child("m_tfBoxes/m_itemBox")] private SceneObject m_itemBox;
    private Slider m_sliderProgress;
    [Child("m_sliderProgress/text")] private ZorText m_textProgress;

    private static WelfareDataMgr Data => WelfareDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool NeedBlur() => true;

    protected override void RegisterEvent() => AddUIEvent(IWelfareUI_Event.UpdateAdVideoPgAwardUIData, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        // The sort is stable, so videos with equal sort values keep their order from the settings.
        // The array fixes the order for the indexed loop below.
        var videos = Data.GetAdVideoWatchAwardCfgList().OrderBy(Data.GetWatchAwardDataSortVal).ToArray();
        // Must come before the loop, which needs an item for each index.
        AdjustIconNum(m_items, videos.Length, m_tfContent, m_itemVideo);
        for (var i = 0; i < videos.Length; i++)
            m_items[i].Init(videos[i]);

        var boxes = Data.GetAdVideoPgAwardCfgList();
        AdjustIconNum(m_boxes, boxes.Count, m_tfBoxes, m_itemBox);
        for (var i = 0; i < boxes.Count; i++)
            m_boxes[i].Init(boxes[i], OnClickBoxItem);

        m_textProgress.Text = $"{Data.AdvideoProgressVal}";
        // A maximum of 0 would divide by zero, so the slider then stays as it is. The cast keeps
        // the fraction: 3 of 12 gives 0.25.
        if (Data.GetAdVideoMaxPgValue() is not 0 and var max)
            m_sliderProgress.Value = Data.AdvideoProgressVal / (float)max;
    }

    /// <summary>
    /// Entry can't be null here, as a box gets this callback only in Init, which sets the entry
    /// first.
    /// </summary>
    private static void OnClickBoxItem(AdVideoStageBoxItem box) => BoxPreviewUI.Open(box.Entry!.BootyAwardList, box.transform);
}
