/*
 * Lays out one widget per configured star map and marks those that CheckStarMapItem reports.
 * Refresh runs on creation and again on each star map or belongings change, so Init is repeated on
 * widgets that already exist. A click raises the event that opens the map's own window, then
 * closes this one.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Overview of all star maps.</summary>
public sealed class StarMapSelectUI : FullScreenUI
{
    private readonly List<StarMapSelectUIItem> m_starMaps = [];
    private Transform m_tfMaps;
    private SceneObject m_itemMap;

    protected override void RegisterEvent()
    {
        AddUIEvent(IStarMapUI_Event.StarMapDataChange, Refresh);
        this.OnBelongingsChange(Refresh);
    }

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        var maps = StarMapConfigMgr.Instance.StarMapBaseConfigs;
        AdjustIconNum(m_starMaps, maps.Count, m_tfMaps, m_itemMap);
        // Pairs widgets and maps by position, so the widget count has to match the map count
        // first.
        foreach (var (item, map) in m_starMaps.Zip(maps))
            item.Init(map);
    }
}

/// <summary>A star map in the overview. A click opens it.</summary>
public sealed class StarMapSelectUIItem : UIWindowWidget
{
    [Child] private StarChart m_chart;
    private ZorText m_textName;
    private SceneObject m_goRedPoint;
    private Button m_btnMap;
    private int m_starMapId;

    public void Init(StarMapBaseConfig map)
    {
        m_starMapId = map.ID;
        m_textName.Text = map.Name;
        m_chart.HasSlotEffects = true;
        m_chart.ShowMap(map);
        m_goRedPoint.SetActive(StarMapDataMgr.Instance.CheckStarMapItem(map.ID));
    }

    /// <summary>
    /// Bound once per widget; the handler reads m_starMapId at the click, so it follows the latest
    /// Init.
    /// </summary>
    protected override void BindMemberProperty() => m_btnMap.Clicked.Add(() =>
    {
        GameEvent.Get<IStarMapUI>().ShowStarMapUI(StarMapUITabType.TypeLevel, m_starMapId);
        OwnerWindow?.Close();
    });
}
