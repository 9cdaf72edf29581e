/*
 * Lays out a mark for each stage once, in OnCreate, and afterwards only moves the slider when
 * UpdateShowMonsterData is raised. The slider's value comes from
 * JiangHuBossDataMgr.GetProgressShare.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows how far all players of the server together have come against the boss: a progress bar with a mark for each stage.</summary>
public sealed class JiangHuBossCumuPage : UIWindowWidget
{
    private const float c_stageWidth = 140;

    private readonly List<JiangHuBossCumuPageItem> m_itemList = [];
    private RectTransform m_tfConect;
    private Slider m_slider;
    private SceneObject m_itemCntAward;

    protected override void RegisterEvent() => AddUIEvent(IJiangHuUI_Event.UpdateShowMonsterData, UpdateCumuData);

    protected override void OnCreate()
    {
        var stages = JiangHuBossConfigMgr.Instance.GetJiangHuBossMonsterProgressCfg();
        // The bar grows with the number of stages but never gets narrower than its layout. With 8
        // stages and a narrower layout it becomes 1120 wide and the slider 980, which puts the
        // marks 140 apart.
        m_tfConect.Width = Math.Max(m_tfConect.Width, stages.Count * c_stageWidth);
        m_slider.Rect.Width = m_tfConect.Width - c_stageWidth;
        AdjustIconNum(m_itemList, stages.Count, m_slider.Transform, m_itemCntAward);
        // Marks are spread by index over the count minus one, as in GetProgressShare, so the
        // slider meets a mark when its stage is reached. Math.Max avoids a division by zero with a
        // single stage.
        foreach (var (index, item) in m_itemList.Index())
            item.Init(stages[index], m_slider.Rect.SizeDelta.X * index / Math.Max(1, stages.Count - 1));

        UpdateCumuData();
    }

    private void UpdateCumuData() => m_slider.Value = JiangHuBossDataMgr.Instance.GetProgressShare();
}

/// <summary>A stage on the bar.</summary>
public sealed class JiangHuBossCumuPageItem : UIWindowWidget
{
    private Image m_imgBox;
    private ZorText m_textNum;

    public void Init(JiangHuBossProgressConfig stage, float x)
    {
        UICommonCfg.SetSprite(m_imgBox, stage.ProgressIcon);
        m_textNum.Text = stage.CornerMark;
        transform.AnchoredPosition = new(x, 0);
    }
}
