/*
 * Draws one step of the collection path and handles the click on it. Refresh must come first,
 * since it stores the config that the look, the rewards and the click depend on. It works out
 * whether the reward is received, claimable or still short of stars, then ShowReward picks the
 * visuals. A model is not shown by Refresh but by PlayAppear, which the page calls after
 * refreshing and on scrolling.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A reward of a collection, shown as an item, as the model of a transformation, or as a box.</summary>
public sealed class BianShenCollectAwardItem : UIWindowWidget
{
    private const float c_modelScale = 200;

    private RectTransform m_rectLine;
    private Image m_imgBoxReward, m_imgLayout, m_imgState;
    private SceneObject m_goStarImage, m_goTaken;
    private ZorText m_textStarCount;
    private Button m_btnClick;
    [Child] private BianShenFigure m_figure;
    [Child] private RewardItemNew m_item;
    private BianShenCollectConfig m_config = null!;

    /// <summary>Whether the reward can be claimed now.</summary>
    public bool CouldGet { get; private set; }

    public bool IsReceived { get; private set; }

    private BianShenCollectType Look => (BianShenCollectType)m_config.DisplayType;

    /// <summary>
    /// A booty without config gives an empty list, so callers get null from FirstOrDefault instead
    /// of an exception.
    /// </summary>
    private List<BootyConfig> Rewards => BootyConfigMgr.Instance.GetBootyConfigByBootyID((int)m_config.BootyID) ?? [];

    public void Refresh(BianShenCollectConfig config, int stars)
    {
        m_config = config;
        IsReceived = BianShenData.Current.CheckCollectAwardReceived(config.CollectType, config.SortID);
        // Reaching the number exactly is enough: with NeedStarNum 30, 29 stars are too few and 30
        // make it claimable. A received reward is never claimable again.
        CouldGet = !IsReceived && stars >= config.NeedStarNum;
        transform.AnchoredPosition = new(config.Coordinate.X, config.Coordinate.Y);
        // A line position of (0, 0) means that this step has no line.
        m_rectLine.SceneObject.SetActive((config.LinePosX, config.LinePosY) != (0, 0));
        m_rectLine.AnchoredPosition = new(config.LinePosX, config.LinePosY);
        m_rectLine.LocalEuler = new(0, 0, config.LineRotateAngle);
        // Mirroring flips the line vertically through a negative Y scale.
        m_rectLine.LocalScale = new(1, config.IsMirror == 1 ? -1 : 1, 1);
        // The star icon belongs to the number of stars needed, which is the text only while the
        // reward is neither claimable nor received.
        m_goStarImage.SetActive(!CouldGet && !IsReceived);
        var (button, text, textColor, frameColor) =
            CouldGet ? ("btn_red", G.R(TextDefine.ID_BTN_REWARD_CLAIM), "faffc2", "ffc83c")
            : IsReceived ? ("common_btn_small_green", G.R(TextDefine.ID_LABEL_FB_ALREADY_GET), "ffffe2", "8fb89a")
            : ("btn_gray", $"{config.NeedStarNum}", "ffffe2", "b4b4b4");
        UICommonCfg.SetSprite(m_imgLayout, button);
        m_textStarCount.Text = text;
        m_textStarCount.Color = UICommonCfg.ParseColor(textColor);
        m_imgState.Color = UICommonCfg.ParseColor(frameColor);
        ShowReward();
    }

    /// <summary>Shows the model with its appearance animation once it is in view.</summary>
    public void PlayAppear(RectTransform view)
    {
        // The figure's position is converted into the view's coordinates, so it can be compared
        // with the view's rectangle. Only this point counts, and only vertically.
        var at = view.WorldToLocal(m_figure.transform.Position);
        if (Look != BianShenCollectType.ModelType || at.Y < view.Rect.Min.Y || at.Y > view.Rect.Max.Y)
            return;

        // Parameters of a model: its id and its height.
        m_figure.Show(true);
        m_figure.ShowModel(m_config.Param1, c_modelScale * BianShenConfigMgr.Instance.GetFloatParam(BianShenFuncID.ModelScaleID), m_config.Param2);
    }

    public void ResetFigure() => m_figure.Reset();

    protected override void BindMemberProperty() => m_btnClick.Clicked.Add(OnClickClickBtn);

    private void ShowReward()
    {
        m_imgBoxReward.SceneObject.SetActive(Look == BianShenCollectType.BoxType);
        m_item.Show(Look == BianShenCollectType.ItemType);
        // The widget is filled only when the look is an item; it gets the first reward.
        if (m_item.Visible)
            m_item.InitItem(Rewards.FirstOrDefault());

        m_imgState.SceneObject.SetActive(Look != BianShenCollectType.ModelType);
        // The box has colour only while it can be claimed, so a received box is grey as well.
        UISpriteHelper.Instance.SetGray(m_imgBoxReward, !CouldGet);
        m_goTaken.SetActive(IsReceived);
    }

    /// <summary>
    /// Claiming comes before previewing. When nothing can be claimed, a box opens its preview, and
    /// an item or a model opens the first reward.
    /// </summary>
    private void OnClickClickBtn()
    {
        if (CouldGet)
            BianShenNetMgr.Instance.BianShenCollectAwardReq(m_config.CollectType, m_config.SortID);
        else if (Look == BianShenCollectType.BoxType)
            BoxPreviewUI.Open(LevelRewards.OfBooty(m_config.BootyID), transform);
        else
            EquipItem.ClickItemFunc(Rewards.FirstOrDefault(), null);
    }
}
