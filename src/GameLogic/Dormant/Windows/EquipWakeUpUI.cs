/*
 * Fills itself from the player's StarSuit when it is created, so it needs no call after opening,
 * and doesn't follow later changes.
 */
using Engine;

namespace Q9Game;

/// <summary>Shows the hero in the outfit that he has unlocked with his equipment's stars.</summary>
public sealed class EquipWakeUpUI : UIWindow
{
    [Child] private FashionPreview m_goModelNode;
    private ZorText m_textActiveName, m_textProVal;
    private Button m_btnMask;

    public override bool AvoidsNotch => true;

    protected override void BindMemberProperty() => m_btnMask.Clicked.Add(Close);

    protected override void OnCreate()
    {
        var suit = DataCenterSys.Instance.m_curPlayerData?.EquipData.StarSuit;
        // Without a player or a suit, the name gives way to a general text.
        m_textActiveName.Text = suit?.SuitName ?? G.R(TextDefine.ID_LABEL_EQUIP_NEED_WAKEUP_SUIT);
        m_textProVal.Text = AttrWords.JoinPlain(suit?.ImpactData, "\n");
        m_goModelNode.Refresh();
        this.HideBackgroundModels();
    }
}
