/*
 * Shows an NPC's head and plays an effect when his affinity rises. ShowNpc sets the NPC and
 * forgets the last affinity; RefreshHaoGan, called from there and on changed NPC data, compares
 * the new affinity with the last and then stores it.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Portrait, name, office and affinity of an NPC.</summary>
public sealed class MenPaiNpcHead : UIWindowWidget
{
    [Child] private MenPaiPortrait m_portrait;
    [Child] private MenPaiHaoGanBar m_haoGan;
    private Image m_imgNpcOfficer;
    private ZorText m_textName, m_textOffice, m_textNpcDescribe;
    private SceneObject m_goHaoganEffect;
    private uint m_npcId;
    private (uint Level, uint Value)? m_lastHaoGan;

    /// <param name="description">Replaces the NPC's description.</param>
    public void ShowNpc(MenPaiNpcConfig npc, string? description = null)
    {
        m_npcId = npc.NpcID;
        // Otherwise a switch to an NPC with higher affinity would play the effect.
        m_lastHaoGan = null;
        m_textName.Text = npc.Name;
        m_textOffice.Text = npc.Title;
        m_textNpcDescribe.Text = description ?? npc.Desc;
        m_portrait.ShowNpc(npc);
        UICommonCfg.SetSprite(m_imgNpcOfficer, UICommonCfg.GetOfficerBgRes(npc));
        RefreshHaoGan();
    }

    protected override void RegisterEvent() => AddUIEvent(IMenPaiLogic_Event.OnMenPaiNpcDataChange, RefreshHaoGan);

    private void RefreshHaoGan()
    {
        m_haoGan.ShowHaoGan(m_npcId);
        var now = MenPaiDataMgr.Instance.GetNcpData(m_npcId) is { } met ? (met.HaoGanDuLv, met.HaoGanDu) : default;
        // Tuples compare the level first: (3, 0) after (2, 90) is a rise, although the value fell.
        if (m_lastHaoGan is { } last && now.CompareTo(last) > 0)
        {
            // Switched off first, so that an effect still on from an earlier rise starts again.
            m_goHaoganEffect.SetActive(false);
            m_goHaoganEffect.SetActive(true);
        }

        m_lastHaoGan = now;
    }
}
