/*
 * Draws the bar of steps with its reward boxes, and claims a box or shows its contents on a click.
 * RefreshUI reads the steps and the box configurations from FruitsFeastDataMgr, matches the number
 * of box widgets to them and initialises each one. It runs on creation and on every
 * UpdateFruitsFeastInfo, so a claimed box changes when new data is announced.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>The boxes along the bar of steps that the player has taken.</summary>
public sealed class FruitsFeastAwardPage : UIWindowWidget
{
    private readonly List<FruitsFeastAwardItem> m_boxes = [];
    private Slider m_sliderProgress;
    private ZorText m_textTotalCnt;
    private RectTransform m_tfBoxNode;
    private SceneObject m_itemBox;

    /// <summary>The boxes stand evenly apart, whatever their counts.</summary>
    public static float Progress(IReadOnlyList<int> counts, int steps)
    {
        // Each box gets an equal share of the bar, and the steps since the last box fill part of
        // the next share. With counts 10, 30, 60 and 20 steps, the second box is next: (1 + 10/20)
        // / 3 = 0.5.
        for (int i = 0, passed = 0; i < counts.Count; passed = counts[i++])
        {
            // Every earlier count is at most steps here, so the divisor stays above zero. The cast
            // to float keeps the division from dropping the fraction.
            if (counts[i] > steps) return (i + ((float)(steps - passed) / (counts[i] - passed))) / counts.Count;
        }

        // All boxes are reached, or there are none.
        return 1;
    }

    protected override void RegisterEvent() => AddUIEvent(IFruitsFeastUI_Event.UpdateFruitsFeastInfo, RefreshUI);

    protected override void OnCreate() => RefreshUI();

    private void RefreshUI()
    {
        // Until the player's data has arrived, the page is left as it is.
        if (FruitsFeastDataMgr.Instance.XianGuoPlayerData is not { HistorySteps: var steps }) return;
        var configs = FruitsFeastDataMgr.Instance.GetXianGuoStepAwardConfigEntryList();
        AdjustIconNum(m_boxes, configs.Count, m_tfBoxNode, m_itemBox);
        for (var i = 0; i < configs.Count; i++)
        {
            // Uses the same even shares as Progress, so the bar touches a box exactly when its
            // count is reached: the first of three stands at a third of the width.
            m_boxes[i].transform.AnchoredPosition = new(m_tfBoxNode.Width * (i + 1) / configs.Count, 0);
            m_boxes[i].Init(configs[i], steps, transform.LocalPosition.Y);
        }

        (m_sliderProgress.Value, m_textTotalCnt.Text) = (Progress(configs.ConvertAll(static cfg => cfg.StepCount), steps), $"{steps}");
    }
}

public sealed class FruitsFeastAwardItem : UIEventItem<FruitsFeastAwardItem>
{
    private Image m_imgBox;
    private ZorText m_textNum;
    private SceneObject m_goReceive, m_goReady;

    /// <param name="offset">The height at which its contents are shown.</param>
    public void Init(CSXianGuoStepAwardConfigEntry cfg, int historySteps, float offset)
    {
        // A box counts as claimed once its recorded time is above zero.
        var haveDrawn = FruitsFeastDataMgr.Instance.GetStepAwardEntryTime(cfg.StepCount) > 0;
        var isReady = !haveDrawn && historySteps >= cfg.StepCount;
        m_textNum.Text = $"{cfg.StepCount}";
        UICommonCfg.SetSprite(m_imgBox, cfg.Icon);
        UISpriteHelper.Instance.SetGray(m_imgBox, haveDrawn);
        m_goReceive.SetActive(haveDrawn);
        m_goReady.SetActive(isReady);
        // The handler keeps the isReady of this Init, so Init must run again after a claim for the
        // click to show the contents instead.
        BindClickEvent(_ =>
        {
            if (isReady) FruitsFeastNetMgr.Instance.ReqXianGuoStepsAward(cfg.StepCount);
            else GameEvent.Get<IFruitsFeastUI>().ShowFruitsFeastAwardItemTipUI(cfg.StepCount, offset);
        });
    }
}
