/*
 * Shows one pet with tabs for level, quality and looks. The window keeps only the pet's id; its
 * pages derive from ChongWuDevelopPage and reach the pet through their owner window. Init sets the
 * id and refreshes, and ChongWuDatasUpdate refreshes again after changes. The stage then draws
 * title, figure and buttons to suit the current tab.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Tabs in the window of one pet.</summary>
public enum DevelopTypePage
{
    LvUpgrade,
    LvQuality,
    HuanHua,
}

/// <summary>Window of a pet, with the pages to upgrade it.</summary>
public sealed class ChongWuDevelopUI : CompanionStageUI
{
    private Button m_btnReset, m_btnHelp;
    private uint m_petId;

    /// <summary>
    /// Looked up on each read, because ChongWuDataMgr discards its list on a full update or logout
    /// and a stored object would go stale.
    /// </summary>
    public ChongWuInfo? Pet => ChongWuDataMgr.Instance.GetChongWuInfo(m_petId);

    public void Init(uint petID)
    {
        m_petId = petID;
        Refresh();
    }

    protected override void AddPages()
    {
        AddPage<ChongWuLvUpUI>(DevelopTypePage.LvUpgrade, TextDefine.ID_LABEL_LEVEL, "pet_treat");
        AddPage<ChongWuLvQualityUI>(DevelopTypePage.LvQuality, TextDefine.ID_LABEL_QUALITY, "icon_star");
        AddPage<ChongWuHuanHuaUI>(DevelopTypePage.HuanHua, TextDefine.ID_BTN_COMPANION_LOOKS, "icon_brush", FuncType.FUNC_TYPE_PET_HUANHUA);
    }

    protected override void BindMemberProperty()
    {
        m_btnReset.Clicked.Add(() => GameEvent.Get<IChongWuUI>().ShowResetChongWuLvUI(m_petId));
        m_btnHelp.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_ChongWu_PetArr_Tips));
    }

    protected override void RegisterEvent() => RefreshOn(IChongWuUI_Event.ChongWuDatasUpdate);

    /// <summary>
    /// The last case serves the looks tab. Without a pet no tab is red.
    /// </summary>
    protected override bool IsRed(int tab) => Pet is { } pet && (DevelopTypePage)tab switch
    {
        DevelopTypePage.LvUpgrade => pet.CheckCanLvUp(),
        DevelopTypePage.LvQuality => pet.CheckCanLvQuality(),
        _ => pet.CheckDevelopUITapRedPoint(),
    };

    protected override void RefreshStage()
    {
        if (Pet is not { } pet)
            return;

        if (CurTab == (int)DevelopTypePage.LvUpgrade)
            ShowTitleAndPower($"{pet.ColoredName} Lv.{pet.Level}", (long)pet.FightValue);
        else
            ShowTitleAndPower(pet.ColoredName, power: null);

        // On the looks tab the figure previews the look selected there. On other tabs, or with no
        // look selected, this is null and the pet's own model is shown.
        var preview = CurTab == (int)DevelopTypePage.HuanHua ? Pages.GetChildPage<ChongWuHuanHuaUI>()?.Look?.ModelID : null;
        m_figure.ShowPet(preview ?? pet.ModelId, ChongWuConfigMgr.Instance.DevelopOffset);
        m_btnReset.SceneObject.SetActive(CurTab == (int)DevelopTypePage.LvUpgrade);
        m_btnHelp.SceneObject.SetActive(CurTab == (int)DevelopTypePage.LvUpgrade);
    }
}

/// <summary>Base of the pages in a pet's window.</summary>
public abstract class ChongWuDevelopPage : ChildPageBase
{
    [Child] protected StepBar m_step;

    protected ChongWuDevelopUI? Owner => OwnerWindow as ChongWuDevelopUI;

    /// <summary>
    /// Does nothing until the owner window has a known pet, so ShowPet can rely on a non-null one.
    /// </summary>
    public override void RefreshCurrentChildPage()
    {
        if (Owner?.Pet is { } pet)
            ShowPet(pet);
    }

    protected abstract void ShowPet(ChongWuInfo pet);
}
