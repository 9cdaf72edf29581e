using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Carousel of the difficulties, with the chosen one in the middle. Belongs on a <c>Scroll</c> of the template.</summary>
public sealed class GodTreeDifficulties : UIWindowWidget
{
    /// <summary>Scale of the item in the middle, and distance from there at which items have their own size.</summary>
    private const float c_chosenScale = 1.2f, c_scaleRange = 140;

    private readonly List<GodTreeDifficultyItem> m_items = [];
    private readonly UICenterOnChild m_centerOnChild = new();
    private readonly UIScrollScale m_scrollScale = new();
    private Transform m_tfDifficultyRoot;
    private RectTransform m_itemDifficulty;
    private int m_chosen = -1;

    /// <summary>Called with the index at which the player's drag ends.</summary>
    public Action<int>? Dragged { get; set; }

    public bool CanDrag { set => Scroll.Enabled = value; }

    private ScrollView Scroll => gameObject.Get<ScrollView>()!;

    public void ShowRows(List<GodTreeMapBaseConfig> rows, int chosen, Func<GodTreeMapBaseConfig, bool> isLocked, Action<GodTreeMapBaseConfig> choose)
    {
        AdjustIconNum(m_items, rows.Count, m_tfDifficultyRoot, m_itemDifficulty.SceneObject);
        foreach (var (index, row) in rows.Index())
            m_items[index].Init(row, index == chosen, isLocked(row), () => choose(row));

        if (chosen == m_chosen)
            return;

        m_centerOnChild.CenterOnChild(chosen, isImmediately: m_chosen < 0);
        m_chosen = chosen;
    }

    protected override void BindMemberProperty()
    {
        m_centerOnChild.Init(Scroll, checkThreshold: 0);
        m_centerOnChild.SetOnStartDragCallback(() => m_items.ForEach(static item => item.SelectDifficulty(false)));
        m_centerOnChild.SetOnEndMovingCallback(index =>
        {
            if (index != m_chosen)
                Dragged?.Invoke(index);

            // The owner may have chosen that difficulty by now. If not, the carousel turns back.
            if (index != m_chosen)
                m_centerOnChild.CenterOnChild(m_chosen);
            else
                m_items[index].SelectDifficulty(true);
        });
        m_scrollScale.Init(Scroll, c_chosenScale, 1, c_scaleRange);
        m_scrollScale.SetCallback(static (item, scale) => item.Children[0].LocalScale = new(scale, scale, 1));
    }

    protected override void OnUpdate()
    {
        m_centerOnChild.Update();
        m_scrollScale.Update();
    }
}
