/*
 * Dresses the base view as loot and sends it to its owner. The base constructor has built the
 * model, icon and drop animation before this one replaces the icon's scale and fills in icon and
 * name from the entity's booty config. The flight at the end of the level starts from an entity
 * event or from CollectItemMgr, and OnArrived then hides the model.
 */
using System.Numerics;
using BattleCore;
using Engine;
using ResDef;
using CollectItemConfig = ResDef.CollectItemConfig;

namespace Q9Game;

/// <summary>View of loot, with its name in the colour of its quality.</summary>
public sealed class CollectItemBootysVisuall : CollectItemVisuall
{
    private const float c_iconScale = 0.3f;

    /// <summary>Added to the name's width for the plate behind it. In units of the label, which are a fifth of the scene's.</summary>
    private const float c_plateMargin = 1.5f;

    /// <summary>Height of this plate, in the same units.</summary>
    private const float c_plateHeight = 1.3f;

    public CollectItemBootysVisuall(CollectItemEntity entity, CollectItemConfig cfg)
        : base(entity, cfg)
    {
        m_srIcon?.Transform.LocalScale = new Vector3(c_iconScale);
        if (entity.m_bootyCfg is not { } booty)
            return;

        var show = BootyHelper.GetBaseShowData(new ResDef.BootyConfig
        {
            BootyID = booty.BootyID,
            ItemType = booty.ItemType,
            ItemID = booty.ItemID,
            ItemCnt = booty.ItemCnt,
            ItemParam = booty.ItemParam,
            BootyQuality = booty.BootyQuality,
        });
        // The base constructor has already set cfg.Icon, so the booty's own icon serves only where
        // the config has none.
        if (cfg.Icon.Length == 0)
            UISpriteHelper.Instance.SetSprite(m_srIcon, show.Icon);

        if (show.ItemName.Length > 0)
            ShowName(show);
    }

    public override void OnEntityEvent(EntityVisualEvent eventId)
    {
        if (eventId == EntityVisualEvent.LEVEL_COLLECT_ITEM_END_FLY)
            LevelEndBootysFly();
        else
            base.OnEntityEvent(eventId);
    }

    public void LevelEndBootysFly() => FlyTo(m_entity.ToAtkActor, OnArrived);

    /// <summary>
    /// Called by the base constructor before the body of this class's constructor runs, so it must
    /// not rely on anything set there.
    /// </summary>
    protected override string GetSortingLayer() => SceneLayers.Ground;

    private void ShowName(BootyBaseShowData show)
    {
        if (m_displayItem?.Transform.Find("m_goName") is not { } label || label.Find("m_textName")?.Get<TextRenderer>() is not { } name)
            return;

        label.SceneObject.SetActive(true);
        name.Text = show.ItemName;
        name.Color = UICommonCfg.GetHasOutlineQualityColor((int)show.Quality);
        // The width is read after the text is set: a name 4 wide gets a plate of 5.5 by 1.3.
        if (label.Get<SpriteRenderer>() is { } plate)
            plate.Size = new(name.Size.X + c_plateMargin, c_plateHeight);
    }

    private void OnArrived()
    {
        if (m_entity.m_bootyCfg?.ItemType == (int)BootyItemType.BOOTY_ITEM_TYPE_GOLD && m_entity.ToAtkActor?.GetBootyMgr() is { } owned)
            GameEvent.Get<IBattleUI>().RefreshCollectGoldNum(owned.Gold);

        // Only hidden; CollectItemMgr.Remove destroys the view.
        Model.SetActive(false);
    }
}
