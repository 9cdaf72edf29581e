using Engine;

namespace Q9Game;

/// <summary>A machine or a skill that can be taken to the god tree.</summary>
public sealed record GodTreeChoice(uint Id, string Name, string Desc, string Icon, int Quality, uint ModelId = 0, uint? Stars = null);

/// <summary>Base of the windows that choose a machine or a skill for the god tree. Their template is a <c>GodTreeChoices</c>.</summary>
public abstract class GodTreeSelectUI : UIWindow
{
    [Child] private RowList<GodTreeTile> m_choices;
    [Child] private ShenJiFigure m_figure;
    [Child] private CostRow m_cost;
    [Child] private FashionStarNode m_tfStarNode;
    private Image m_imgChosen;
    private ZorText m_textChoice, m_textDes;
    private Button m_btnBattle;
    private uint m_chosenId;

    protected abstract IEnumerable<GodTreeChoice> Choices { get; }

    protected abstract uint InUse { get; }

    protected virtual Cost? Price => null;

    /// <summary>Whether the choice that is in use can be confirmed again.</summary>
    protected virtual bool CanConfirmAgain => false;

    protected abstract void Confirm(uint id);

    protected override void BindMemberProperty() => m_btnBattle.Clicked.Add(() => Confirm(m_chosenId));

    protected override void OnCreate() => ShowChoice(Choices.FirstOrDefault(choice => choice.Id == InUse) ?? Choices.FirstOrDefault());

    private void ShowChoice(GodTreeChoice? chosen)
    {
        m_chosenId = chosen?.Id ?? 0;
        m_textChoice.Text = chosen?.Name ?? "";
        m_textDes.Text = chosen?.Desc ?? "";
        m_btnBattle.SceneObject.SetActive(chosen is not null && (CanConfirmAgain || chosen.Id != InUse));
        m_cost.ShowCosts(Price is { } price ? [price] : []);
        m_tfStarNode.Show(chosen is { Stars: not null });
        UICommonCfg.SetFashionStar((int)(chosen?.Stars ?? 0), m_tfStarNode);
        m_figure.Show(chosen is { ModelId: > 0 });
        m_imgChosen.SceneObject.SetActive(chosen is { ModelId: 0 });
        if (chosen is { ModelId: > 0 })
            m_figure.ShowModel(chosen.ModelId);
        else
            UICommonCfg.SetSprite(m_imgChosen, chosen?.Icon);

        m_choices.SetItems(Choices, (tile, choice) =>
        {
            tile.Init(choice.Icon, choice.Quality, () => ShowChoice(choice));
            tile.SetMarks(choice.Id == m_chosenId, choice.Id == InUse);
        });
    }
}
