using Engine;

namespace Q9Game;

/// <summary>Warns a player who is about to fight a boss of the underworld trial alone.</summary>
public sealed class ExperienceHellTipsUI : UIWindow
{
    private Button m_btnReceive;
    private Toggle m_toggleSkip;
    private int m_selectLevelID;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void InitselectLevelID(int levelId) => m_selectLevelID = levelId;

    protected override void BindMemberProperty()
    {
        m_btnReceive.Clicked.Add(() => LevelNetMsgMgr.Instance.StartLevelReq(m_selectLevelID, levelDiffclut: 1));
        m_toggleSkip.Changed.Add(static isOn =>
        {
            var save = ClientSaveData.Instance.GetSaveData<ActorSaveData>();
            save.SkipHellTips = isOn ? 1 : 0;
            save.Save();
        });
    }
}
