/*
 * Picks the first entry of s_all whose page is open and whose test holds for the current player,
 * then shows its words and a button to that page. Give stores the pick in m_advice, which the
 * button's handler reads at the click. Without a player or a match, general words appear and the
 * button is hidden.
 */
using Engine;

namespace Q9Game;

/// <summary>Tells who has lost what would make him stronger, and leads there.</summary>
public sealed class ResultAdvice : UIWindowWidget
{
    /// <summary>The quickest first.</summary>
    private static readonly Advice[] s_all =
    [
        new(static player => HasBetterGear(player.EquipData), TextDefine.ID_ADVICE_BETTER_GEAR, GameMainButton.BtnRole),
        new(static player => player.EquipData.CheckCanStronger(), TextDefine.ID_ADVICE_FORGE, GameMainButton.BtnRole),
        new(static player => player.WuXueData.CheckAllCanOperate(), TextDefine.ID_ADVICE_ARTS, GameMainButton.BtnWuXue),
    ];

    private ZorText m_textAdvice;
    private Button m_btnGo;
    private Advice? m_advice;

    public void Give()
    {
        m_advice = DataCenterSys.Instance.m_curPlayerData is { } player ? s_all.FirstOrDefault(advice => advice.IsOpen && advice.Helps(player)) : null;
        m_textAdvice.Text = G.R(m_advice?.Words ?? TextDefine.ID_ADVICE_KEEP_MOVING);
        m_btnGo.SceneObject.SetActive(m_advice is not null);
        Show(true);
    }

    protected override void BindMemberProperty() => m_btnGo.Clicked.Add(() =>
    {
        if (m_advice is not { Page: var page }) return;
        OwnerWindow?.Close();
        // The page is opened from the callback handed to LeaveBattle, not directly after the
        // window closes.
        BattleSys.Instance.LeaveBattle(true, () => GameMainUIController.GoToPage(page));
    });

    private static bool HasBetterGear(PlayerEquipData gear) => gear.CheckCanEquip() || gear.GetAllEquipDatas().Exists(gear.CheckCanChangeEquippingEquip);

    private sealed record Advice(Func<PlayerData, bool> Helps, TextDefine Words, GameMainButton Page)
    {
        /// <summary>
        /// The page's number serves as index into HomeTab.All, so the order of both has to agree.
        /// </summary>
        public bool IsOpen => FuncOpenMgr.Instance.CheckFuncOpen(HomeTab.All[(int)Page].Func);
    }
}
