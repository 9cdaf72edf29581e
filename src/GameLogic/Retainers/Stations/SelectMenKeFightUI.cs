using Engine;

namespace Q9Game;

/// <summary>Selects the retainer for a station or, with station 0, the deployed one whom a retainer replaces.</summary>
public sealed class SelectMenKeFightUI : UIWindow
{
    private readonly List<SelectMenKeFightItem> m_items = [];
    private List<MenKeInfo> m_offered = [];
    private RectTransform m_tfContent;
    private SceneObject m_itemMenKe, m_goNone;
    private Button m_btnMakeSure;
    private ZorText m_textBtnName;
    private int m_stationId, m_replaceMenKeId;

    private static MenKeDataMgr Data => MenKeDataMgr.Instance;

    /// <summary>Whether there is no station to fill: none was given, or the server hasn't named it yet.</summary>
    private bool IsSwap => Data.GetStationDataByStationId((uint)m_stationId) is null;

    public void Init(int stationId, int replaceMenKeId)
    {
        m_stationId = stationId;
        m_replaceMenKeId = replaceMenKeId;
        m_offered = stationId == 0 && replaceMenKeId != 0 ? Data.GetAllMenKeListInBattle() : Data.GetAllActiveMenKeList();
        m_goNone.SetActive(m_offered.Count == 0);
        m_textBtnName.Text = G.R(IsSwap ? TextDefine.ID_BTN_MENKE_TAKE_PLACE : TextDefine.ID_BTN_MENKE_DEPLOY);
        AdjustIconNum(m_items, m_offered.Count, m_tfContent, m_itemMenKe);
        if (Data.GetStationDataByStationId((uint)stationId) is { } station)
            Data.SelectMenKeId = station.MenKeInfo.MenKeID;

        // When somebody is to be replaced, the last selection is marked, because the button acts on it at once.
        // When a station is to be filled, the selection is its present retainer. He can't be chosen, so nobody is marked.
        RefreshItems(IsSwap ? Data.SelectMenKeId : 0);
    }

    protected override void BindMemberProperty() => m_btnMakeSure.Clicked.Add(OnClickMakeSureBtn);

    private void SelectRetainer(int id)
    {
        Data.SelectMenKeId = id;
        RefreshItems(id);
    }

    private void RefreshItems(int marked)
    {
        UISpriteHelper.Instance.SetGray(m_btnMakeSure.SceneObject, !IsSwap && Data.GetMenKeInfo(Data.SelectMenKeId) is { IsInBattle: true });
        foreach (var (item, info) in m_items.Zip(m_offered))
        {
            item.SetInfo(info, info.ID == marked);
            item.BindClickEvent(_ => SelectRetainer(info.ID));
        }
    }

    private void OnClickMakeSureBtn()
    {
        var id = Data.SelectMenKeId;
        if (!IsSwap && Data.GetMenKeInfo(id) is not { IsInBattle: false })
        {
            UISys.Mgr.ShowTipMsg(id == 0 ? TextDefine.ID_TIPS_MENKE_CHOOSE_FIRST : TextDefine.ID_TIPS_MENKE_HAS_STATION);
            return;
        }

        var (newcomer, place) = IsSwap ? (m_replaceMenKeId, Data.GetStationDataByMenKeId(id)?.StationID ?? 0) : (id, m_stationId);
        if (newcomer != 0 && place != 0)
            MenKeNetMgr.Instance.MenKeSetStationReq(newcomer, place);

        Close();
    }
}

/// <summary>A retainer's portrait in the selection.</summary>
public sealed class SelectMenKeFightItem : UIEventItem<SelectMenKeFightItem>
{
    private Image m_imgQualityIcon, m_imgMKIcon;
    private SceneObject m_goSelect, m_goFight;
    private ZorText m_textName;

    public void SetInfo(MenKeInfo info, bool isChosen)
    {
        UICommonCfg.SetSprite(m_imgQualityIcon, UICommonCfg.GetItemQualityImgName(info.Config.Quality));
        UICommonCfg.SetSprite(m_imgMKIcon, info.Config.Icon);
        m_textName.Text = info.ColoredName;
        m_goSelect.SetActive(isChosen);
        m_goFight.SetActive(info.IsInBattle);
    }
}
