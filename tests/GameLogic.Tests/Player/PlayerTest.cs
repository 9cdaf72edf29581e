using GameLogic.Tests.UI;
using Q9Game;

namespace GameLogic.Tests.Player;

/// <summary>Base class of tests with a logged-in player. Records the messages to the channel's SDK.</summary>
public abstract class PlayerTest : WindowTest
{
    protected PlayerTest()
    {
        DJson.RegistImp(new JsonImp());
        DZorLib.RegistImp(new Sdk(Calls));
        DataCenterSys.Instance.m_curPlayerData = Player;
    }

    protected PlayerData Player { get; } = new();

    public override void Dispose()
    {
        DZorLib.RegistImp(null!);
        BaseConfigInfo.LocalAreaType = LocalAreaType.CN;
        base.Dispose();
    }

    private sealed class Sdk(List<string> calls) : IZorLib
    {
        public void DealMessage(int type, string mess) => calls.Add($"{type} {mess}");
    }
}
