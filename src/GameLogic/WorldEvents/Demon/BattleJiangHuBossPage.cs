/*
 * Shows up to three buff icons for the boss of a level. Init fills them and adds their taps; a tap
 * writes the description and shows m_btnClose, whose own click hides it again.
 */
using Engine;

namespace Q9Game;

/// <summary>Overlay of the battle against the boss of the world map: icons of his buffs, each described at a tap.</summary>
public sealed class BattleJiangHuBossPage : UIWindowWidget
{
    private Image m_imgBuff1, m_imgBuff2, m_imgBuff3;
    private Button m_btnClose;
    private ZorText m_textBuffTips;

    public void Init(uint levelId)
    {
        var boss = JiangHuBossConfigMgr.Instance.GetJiangHuBossCfg(levelId);
        foreach (var (index, icon) in new[] { m_imgBuff1, m_imgBuff2, m_imgBuff3 }.Index())
        {
            var ring = icon.Transform.Parent!.SceneObject;
            // Without a boss, or with an empty icon name, the slot is hidden and gets no handler.
            // A boss's BuffIcons must have three entries, as the index runs from 0 to 2.
            ring.SetActive(!string.IsNullOrEmpty(boss?.BuffIcons[index]));
            if (boss is null || !ring.ActiveSelf)
                continue;

            UICommonCfg.SetSprite(icon, boss.BuffIcons[index]);
            icon.SceneObject.Get<Button>()!.Clicked.Add(() =>
            {
                m_textBuffTips.Text = boss.BuffDescs[index];
                m_btnClose.SceneObject.SetActive(true);
            });
        }
    }

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(() => m_btnClose.SceneObject.SetActive(false));
}
