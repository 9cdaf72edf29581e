using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Preview of an outfit: on the hero, alone or with its set, or as a frame around the worn piece.</summary>
public sealed class FashionPreview : UIWindowWidget
{
    private const float c_scale = 200;

    private SceneObject m_goFigure, m_goShadow;
    [Child] private EquipItem m_itemFramed;
    private Button m_btnTaoZhuang;
    private ZorText m_textTaoZhuang;
    private UIActorWidget m_figure = null!;
    private uint m_fashionId, m_weaponId, m_clothId;
    private bool m_isShowTaoZhuang;

    /// <summary>Whether to show a button for the outfit's whole set, if it has one.</summary>
    public bool OffersSet { get; set; } = true;

    /// <summary>Whether that button is there even before an outfit with a set is chosen.</summary>
    public bool AlwaysOffersSet { get; set; }

    /// <returns>The worn piece that a frame of this type fits; null if the slot is empty.</returns>
    public static GoodsInfo? GetFramedPiece(FashionType type)
    {
        var worn = DataCenterSys.Instance.m_curPlayerData?.EquipData.GetEquippedEquipDataByPos(ItemConfigMgr.GetEquipRangeFashionType(type));
        return GoodsInfo.IsEquip(worn) ? worn : null;
    }

    /// <summary>Shows an outfit on the hero. Weapon and clothes that were tried on before stay.</summary>
    public void TryOn(uint fashionId)
    {
        m_fashionId = fashionId;
        var type = new FashionConfigData(fashionId).FashionType;
        if (type == FashionType.ClothFashionType)
            m_clothId = fashionId;

        if (type is > FashionType.FashionTypeNone and <= FashionType.WeaponFashionFlyCutterType)
            m_weaponId = fashionId;

        Refresh();
    }

    public void TakeOff(uint fashionId)
    {
        if (m_weaponId == fashionId)
            m_weaponId = 0;

        if (m_clothId == fashionId)
            m_clothId = 0;

        TryOn(0);
    }

    public bool IsTried(uint fashionId) => fashionId == m_weaponId || fashionId == m_clothId;

    public void Refresh()
    {
        var fashion = new FashionConfigData(m_fashionId);
        var isFrame = ItemConfigMgr.CheckFashionIsRange(fashion.FashionType);
        var hasSet = OffersSet && ItemConfigMgr.Instance.HasConnectionFashion(m_fashionId);
        m_figure.Show(!isFrame);
        m_goShadow.SetActive(!isFrame);
        m_itemFramed.Show(isFrame);
        m_btnTaoZhuang.SceneObject.SetActive(hasSet || AlwaysOffersSet);
        m_textTaoZhuang.Text = G.R(m_isShowTaoZhuang ? TextDefine.ID_BTN_LOOKS_HIDE_SET : TextDefine.ID_BTN_LOOKS_SHOW_SET);
        if (isFrame)
            ShowFrame(fashion.FashionType);
        else if (hasSet && m_isShowTaoZhuang)
            ShowSet(ItemConfigMgr.Instance.GetFashionShowConfig(m_fashionId)!.ConnectionFashionList);
        else if (fashion.FashionType == FashionType.HorseFashionType)
            ShowHorse();
        else
            ShowHero(fashion.FashionType == FashionType.WingFashionType ? m_fashionId : 0);
    }

    protected override void BindMemberProperty()
    {
        m_figure = CreateWidget<UIActorWidget>(m_goFigure);
        m_figure.ChangeScale(c_scale);
        m_btnTaoZhuang.Clicked.Add(() =>
        {
            m_isShowTaoZhuang = !m_isShowTaoZhuang;
            Refresh();
        });
    }

    private void ShowHorse() => m_figure.UpdateMonsterModel(HorseCfgMgr.Instance.GetHorseFashionExCfg(m_fashionId)?.ModelID ?? 0, showIdle1: true);

    private void ShowHero(uint wing)
    {
        var weapon = m_weaponId != 0 ? m_weaponId : HomeHero.DefaultWeapon;
        m_figure.UpdateMainPlayerModel(forbidden: true, weapon, m_clothId, wingID: wing, showModelSceneEffect: true);
    }

    private void ShowSet(uint[] set) =>
        m_figure.UpdateMainPlayerModel(forbidden: true, weaponID: set[0], clothID: set[1], horseID: set[2], wingID: set[3], showModelSceneEffect: true);

    private void ShowFrame(FashionType type)
    {
        if (GetFramedPiece(type) is { } worn)
            m_itemFramed.RefreshData(worn);
        else
            m_itemFramed.RefreshDataByFashionInfo(new(m_fashionId));

        m_itemFramed.SetEquipFashionRange(m_fashionId);
    }
}
