/*
 * Shows the rewards of the player's office and requests them on a click. The click itself changes
 * nothing on screen: RefreshUI runs again when the base data or the pay data changes.
 */
using Engine;

namespace Q9Game;

/// <summary>Collects the daily pay of the player's office.</summary>
public sealed class MenPaiFengluUI : MenPaiWindow
{
    /// <summary>Most rewards that the window shows.</summary>
    private const int c_slots = 2;

    [Child] private RewardRow m_rewards;
    private ZorText m_textOffice;
    private Button m_btnGet;
    private SceneObject m_goGetRed;

    protected override void RegisterEvent() => WatchUIEvents(RefreshUI, IMenPaiLogic_Event.OnMenPaiBaseDataChange, IMenPaiLogic_Event.OnMenPaiFengluDataChange);

    protected override void OnCreate()
    {
        m_btnGet.Clicked.Add(static () =>
        {
            if (Data.CanGetFenglu())
                Net.MenPaiGetOfficeAwardReq();
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_FENGLU_ALREADY_GET);
        });
        RefreshUI();
    }

    private void RefreshUI()
    {
        m_goGetRed.SetActive(Data.CanGetFenglu());
        // Without a config for the office just the red mark is updated, and the text and rewards
        // stay as they were.
        if (Data.GetCurOfficeCfg() is not { } office)
            return;

        m_textOffice.Text = G.R(TextDefine.ID_LABEL_MENPAI_CUR_JOB, office.OfficeName);
        m_rewards.SetSlots(LevelRewards.OfBooty(office.DailyFengLuBootyID).Awards().Take(c_slots), static (slot, award) =>
        {
            slot.ShowAward(award);
            // When there is nothing to collect, the slot keeps its reward but its number is set to
            // 0. This comes after ShowAward, which sets up the slot.
            if (!Data.CanGetFenglu())
                slot.ShowNum("0", isActive: true);
        });
    }
}
