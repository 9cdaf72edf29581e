/*
 * Edits two kinds of settings. Mount and pet are read from the hero's actor data and sent to the
 * server, while the friend filter and the number of players are kept in JiangHuSaveData and
 * announced through OnSetting.
 */
using Engine;

namespace Q9Game;

/// <summary>Settings of the world map: the hero's mount and pet, and which players are shown.</summary>
public sealed class JiangHuSettingUI : UIWindow
{
    private Toggle m_toggleRide, m_toggleShowPet, m_toggleShield, m_toggleLess, m_toggleMiddle, m_toggleMore;
    private SceneObject m_goShowTypeNode;

    protected override void BindMemberProperty()
    {
        var shown = JiangHuSys.Instance.JiangHuActorMgr.GetHostActor()?.GetActorData().Settings;
        var saved = JiangHuSaveData.Current;
        // Without a hero on the map, the comparison with null is false and both toggles start off.
        m_toggleRide.IsOn = shown?.IsShowHorse > 0;
        m_toggleShowPet.IsOn = shown?.IsShowPet > 0;
        m_toggleShield.IsOn = saved.IsOnlyFriend > 0;
        // Handlers are added only after the toggles have their values, so opening the window sends
        // and saves nothing.
        m_toggleRide.Changed.Add(_ => SendMountAndPet());
        m_toggleShowPet.Changed.Add(_ => SendMountAndPet());
        m_toggleShield.Changed.Add(isOn => Save(ref saved.IsOnlyFriend, isOn ? 1 : 0));
        m_goShowTypeNode.SetActive(!DPlatform.IsWebGLPlatform());
        Toggle[] amounts = [m_toggleLess, m_toggleMiddle, m_toggleMore];
        // Clamped to 0 to 2, so that a saved 5 picks the last toggle instead of failing.
        amounts[Math.Clamp(saved.ShowNum, 0, amounts.Length - 1)].IsOn = true;
        foreach (var (amount, toggle) in amounts.Index())
        {
            toggle.Changed.Add(isOn =>
            {
                // A toggle that goes off must not save its amount over the newly chosen one.
                if (isOn)
                    Save(ref saved.ShowNum, amount);
            });
        }
    }

    private static void Save(ref int setting, int value)
    {
        setting = value;
        JiangHuSaveData.Current.Save();
        GameEvent.Get<IJiangHuUI>().OnSetting();
    }

    /// <summary>
    /// The request carries both states, so a change of one sends the other along.
    /// </summary>
    private void SendMountAndPet() => JiangHuNetMgr.Instance.OnSetIsShowHorseInMapReq(m_toggleRide.IsOn, m_toggleShowPet.IsOn);
}
