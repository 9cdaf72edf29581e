/*
 * Lists the occupied stations, each with its attributes and an upgrade button, above a shared
 * stock bar whose button asks for an automatic upgrade. RefreshUI rebuilds the rows from
 * MenKeDataMgr, and a button only sends a request; new levels show once the station push triggers
 * another refresh.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Upgrades the stations that have a retainer.</summary>
public sealed class MenKeDevelopmentPage : MenKePage
{
    private readonly List<DevMenKeItem> m_rows = [];
    [Child] private StationStockBar m_stock;
    private RectTransform m_tfBattleMKRoot;
    private SceneObject m_itemDevMenKe, m_goNobody;

    private static List<CSStationEntry> OccupiedStations => Data.GetStationDataLists().FindAll(StationSteps.IsOccupied);

    protected override void BindMemberProperty() => m_stock.Clicked.Add(static () =>
    {
        // The steps are worked out at the click, so they reflect the line-up of that moment. The
        // request follows without using a result from this call.
        StationSteps.OfferMaterial(OccupiedStations.Select(static station => station.GetNextStep()));
        MenKeNetMgr.Instance.MenKeStationAutoUpgradeReq();
    });

    protected override void RefreshUI()
    {
        var stations = OccupiedStations;
        AdjustIconNum(m_rows, stations.Count, m_tfBattleMKRoot, m_itemDevMenKe);
        for (var i = 0; i < stations.Count; i++)
            m_rows[i].Init(stations[i]);

        m_goNobody.SetActive(stations.Count == 0);
        m_stock.Init(MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_UPGRADE_ID, MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_UPGRADE_TUPO_ID, Data.GetStationDataLists().Count > 0);
    }
}

/// <summary>A station with its attributes and the button that upgrades it.</summary>
public sealed class DevMenKeItem : UIWindowWidget
{
    [Child] private UIActorSpineWidget m_model;
    [Child] private AttrChangeList m_attrs;
    [Child] private StationStepButton m_step;
    private ZorText m_textName;

    public void Init(CSStationEntry station)
    {
        m_model.ShowModel((uint)(station.GetRetainer()?.Config.ModelID ?? 0));
        // A station at level 0 shows the name alone.
        m_textName.Text = $"{station.GetRetainer()?.ColoredName}  {(station.Level > 0 ? G.R(TextDefine.ID_LABEL_MENKE_LEVEL, station.Level) : "")}";
        m_attrs.ShowAttrs(MenKeConfigMgr.Instance.GetCurStationUpgradeConfig(station.StationID, station.Level)?.Attr);
        var step = station.GetNextStep();
        // Affordability is fixed when the row is filled, so a change in the player's belongings
        // needs a refresh to reach the button.
        m_step.Init(step, isNew: false, step.IsAffordable, () => MenKeNetMgr.Instance.MenKeStationUpgradeReq(station.StationID));
    }

    /// <summary>
    /// Done at binding and not in Init, because ScaleModel multiplies the scale and each refresh
    /// would change it further.
    /// </summary>
    protected override void BindMemberProperty() => MenKeConfigMgr.Instance.ScaleModel(m_model, MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_DEVELOP_MODEL_SCALE);
}
