/*
 * Draws one cell of the board, with either an item icon or a model on a button. SetValue runs at
 * each refresh of the board and builds the model only for a new entry, while SetSelectAlpha is
 * called for each step of the running light. The found state is kept in a field, since a model may
 * be created after SetValue has ended.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A treasure on the board, shown as an icon or as a model.</summary>
public sealed class TreasureItem : UIWindowWidget
{
    /// <summary>Values of <see cref="CSJiangHuActCellEntry.DisplayType"/> for treasures that are shown as a model.</summary>
    private const int c_monster = 1, c_fashion = 2;
    private const float c_scale = 200, c_fadeTime = 0.2f;

    [Child] private RewardItemEx m_itemAward;
    [Child("m_rectMainActorModel")] private UIActorWidget m_figure;
    [Child("m_btnModel/over/m_textNum")] private ZorText m_textNum;
    private SceneObject m_goAwarded;
    private Image m_imgSelect;
    private Button m_btnModel;
    private CSJiangHuActCellEntry? m_entry;
    private bool m_isFound;

    public void SetValue(CSJiangHuActCellEntry cell, bool isFound)
    {
        var hasFigure = cell.DisplayType is c_monster or c_fashion;
        // A cell without awards is drawn with an empty prize.
        var prize = cell.BootyAwardList.FirstAward() ?? new();
        var treasure = BootyHelper.GetBaseShowData(prize);
        m_itemAward.InitJiangHuMiBaoItem(treasure, G.R(TextDefine.ID_LABEL_TREASURE_MULTIPLY_SIGN));
        // The count is written here too, because the item with its own count is hidden when a
        // model is shown.
        m_textNum.Text = G.R(TextDefine.ID_LABEL_TREASURE_MULTIPLY_SIGN) + treasure.Num;
        m_itemAward.SetDefalutCB(prize);
        UICommonCfg.SetSprite(m_btnModel.Get<Image>(), UICommonCfg.GetJiangHuMiBaoFrame((int)treasure.Quality));
        m_itemAward.Show(!hasFigure);
        m_btnModel.SceneObject.SetActive(hasFigure);
        m_goAwarded.SetActive(isFound);
        // Set before ShowModel, as the callback for a created model reads it.
        m_isFound = isFound;
        // A refresh with the same entry keeps the model; m_entry is therefore replaced only after
        // this comparison.
        if (hasFigure && cell != m_entry)
            ShowModel(cell);

        if (hasFigure)
            m_figure.SetGray(isFound);

        m_entry = cell;
    }

    /// <summary>Lights the cell up, and lets the light fade.</summary>
    public void SetSelectAlpha()
    {
        // The light can return before the last fade is over, and two fades would fight over the
        // same alpha.
        Tweens.CancelAll(m_imgSelect.SceneObject);
        Tweens.Value(m_imgSelect.SceneObject, 1, 0, c_fadeTime, alpha => m_imgSelect.Color = m_imgSelect.Color with { A = alpha });
    }

    protected override void BindMemberProperty()
    {
        // Greys a model that is created later; SetValue greys the one already there.
        m_figure.SetModelCreateCallBack(_ => m_figure.SetGray(m_isFound));
        // Reads the entry at the time of the click, so the handler is bound once and still fits
        // after the cell changes.
        m_btnModel.Clicked.Add(() => EquipItem.SimpleClickFunc((uint)(m_entry!.BootyAwardList.FirstAward()?.AwardItemID ?? 0)));
    }

    private void ShowModel(CSJiangHuActCellEntry cell)
    {
        // DisplayParam is a monster's id or a fashion's id, depending on DisplayType.
        var id = (uint)cell.DisplayParam;
        if (cell.DisplayType == c_monster)
            m_figure.UpdateMonsterModel(id, showIdle1: false);
        else if (ItemConfigMgr.Instance.GetFashionConfig(id) is { } fashion)
            ShowFashion((FashionType)fashion.FashionType, id);

        // A Scaling of 1.5 gives 300.
        m_figure.ChangeScale(cell.Scaling * c_scale);
        m_figure.SetSortingOrder(1);
    }

    /// <summary>
    /// A mount is shown alone, by the model id from its configuration, or 0 without one. Other
    /// fashions are put on the player's model, and a type that is neither wing nor cloth counts as
    /// a weapon.
    /// </summary>
    private void ShowFashion(FashionType type, uint id)
    {
        if (type == FashionType.HorseFashionType)
            m_figure.UpdateMonsterModel(HorseCfgMgr.Instance.GetHorseFashionExCfg(id)?.ModelID ?? 0, showIdle1: false);
        else if (type == FashionType.WingFashionType)
            m_figure.UpdateMainPlayerModel(forbidden: true, wingID: id);
        else if (type == FashionType.ClothFashionType)
            m_figure.UpdateMainPlayerModel(forbidden: true, clothID: id);
        else
            m_figure.UpdateMainPlayerModel(forbidden: true, weaponID: id);
    }
}
