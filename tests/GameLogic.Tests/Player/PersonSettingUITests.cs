/*
 * Opens the real settings and profile window and checks when it writes to storage and when it
 * refreshes. Preferences are sent to a temporary folder of the test's own, so a saved value can be
 * read back from there and told apart from the one in memory.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.Player;

public class PersonSettingUITests : PlayerTest
{
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName;

    public PersonSettingUITests() => Preferences.Folder = m_folder;

    private static int[] Settings => ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams;

    [Fact]
    public void Opening_the_settings_saves_nothing_and_each_change_is_saved_at_once()
    {
        int[] before = [1, 0, 1, 29, 99, 0, 1, 1, 1, 1];
        // Copies into the live array without saving, so the storage is still empty when the window
        // opens.
        before.CopyTo(Settings, 0);
        Open().Close();
        Frame();
        Assert.Equal(before, Settings);
        // An empty entry shows that closing an unchanged window wrote nothing.
        Assert.Equal("", Preferences.Get(ClientSaveData.Instance.GetDataKey<SystemSaveData>()));
        Assert.Empty(Calls);

        var window = Open();
        var toggles = window.gameObject.GetAllInChildren<Toggle>().Where(static t => t.SceneObject.Name != "m_toggleTeamInvite");
        // Flipping the toggles changes the values at indexes 1, 2, 5 and 9. Those at 3 and 4
        // belong to the sliders and stay.
        foreach (var toggle in toggles)
            toggle.IsOn = !toggle.IsOn;

        // There is no vibration on a desktop, so its switch isn't shown.
        Assert.Equal([1, 1, 0, 29, 99, 1, 1, 1, 1, 0], ReadSavedSettings());

        var sliders = window.gameObject.GetAllInChildren<Slider>();
        sliders[0].Value = 0.4f;
        // A dragged slider saves on release, so the test has to send the pointer-up itself.
        PointerSender.Send(sliders[0].SceneObject, PointerKind.Up, new());
        Assert.Equal([40, 99], ReadSavedSettings()[3..5]);

        // No release follows here, so closing the window has to save the value. 0.509 is cut to
        // 50, not rounded to 51.
        sliders[1].Value = 0.509f;
        window.Close();
        Frame();
        Assert.Equal([40, 50], ReadSavedSettings()[3..5]);
    }

    [Fact]
    public void The_profile_shows_power_that_is_gained_while_it_is_open()
    {
        // The window is opened before the power changes, so the text can only be right if it
        // follows the update.
        var window = Open();
        Player.UpdateRoleBaseData(new() { FightVal = 917 }, isDirty: true);
        Assert.Equal("917", window.transform.FindDeep("m_textPower")!.Get<ZorText>()!.Text);
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(m_folder, true);
    }

    private static PersonSettingUI Open()
    {
        Mgr.ShowWindowAsync<PersonSettingUI>();
        // No frame is waited for, so the window must exist as soon as it is shown.
        return Mgr.GetWindow<PersonSettingUI>()!;
    }

    /// <summary>Reads the settings as after a restart of the game.</summary>
    private static int[] ReadSavedSettings()
    {
        var read = new SystemSaveData();
        read.Init(ClientSaveData.Instance.GetDataKey<SystemSaveData>());
        return read.settingParams;
    }
}
