using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Other looks for the wings. A touch tries one on.</summary>
public sealed class WingMainUIFashionPage : ChildPageBase
{
    private readonly List<CompanionRow> m_rows = [];
    private Transform m_tfRows;

    public override void RefreshCurrentChildPage()
    {
        if (OwnerWindow is not WingMainUI window || DataCenterSys.Instance.m_curPlayerData is not { } player) return;
        var looks = player.FashionData.GetListedFashions(FashionType.WingFashionType);
        AdjustIconNum(m_rows, looks.Count, m_tfRows);
        foreach (var (row, look) in m_rows.Zip(looks))
        {
            var isTried = look.m_fashionId == window.TryOnFashionId;
            Fill(row, look);
            row.SetChosen(isTried);
            row.BindClickEvent(_ => window.TryOnFashion(isTried ? 0 : look.m_fashionId));
        }
    }

    private static void Fill(CompanionRow row, FashionInfo look)
    {
        var (id, net) = (look.m_fashionId, FashionNetMgr.Instance);
        if (look.m_fashionCfgData?.FashionConfig is not { } cfg) return;
        var desc = look.m_isActive ? CompanionRow.Describe(look.m_fashionCfgData.ImpactData ?? []) : cfg.Description;
        row.Init(cfg.IconMale, (int)cfg.Quality, look.m_isActive ? $"{cfg.Name}  {G.R(TextDefine.ID_WING_STARS, look.m_fashionStar)}" : cfg.Name, desc, !look.m_isActive);
        if (look.m_isWearing) row.SetMain(TextDefine.ID_WING_TAKE_OFF, () => net.UnWearFashionReq(id));
        else if (look.m_isActive) row.SetMain(TextDefine.ID_WING_WEAR, () => net.WearFashionReq(id));
        else if (look.CanActive()) row.SetMain(TextDefine.ID_WING_UNLOCK, () => net.ActiveFashionReq(id), true);
        if (look.m_isActive && look.IsCanUpStarType() && !look.IsMaxStar()) row.SetSide(TextDefine.ID_MENKE_UP_STAR, () => GameEvent.Get<IFashionUI>().ShowFashionUpStarUI(id));
    }
}
