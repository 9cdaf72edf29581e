/*
 * Shows the hero's skills and the buffs of the grid in two groups of tiles, read from
 * MysticalGrottoDataMgr once at creation. It registers no event of its own.
 */
using Engine;

namespace Q9Game;

/// <summary>What the hero takes to the tier's boss.</summary>
public sealed class MysticalGrottoSkillUI : UIWindow
{
    private const int c_leastSlots = 5;

    [Child] private SkillTiles m_attacks, m_buffs;
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void OnCreate()
    {
        m_attacks.ShowSkills(MysticalGrottoDataMgr.Instance.Skills, c_leastSlots);
        m_buffs.SetItems(MysticalGrottoDataMgr.Instance.GetGridAllBuff().Select(MysticalGrottoDataMgr.FaceOf), static (tile, buff) =>
        {
            // A missing name or description becomes empty text, here and in the tip.
            tile.ShowPicture(buff.Icon, buff.Name ?? "");
            tile.BindClickEvent(_ => UISys.Mgr.ShowTipMsg(buff.Desc ?? ""));
        }, c_leastSlots);
    }
}
