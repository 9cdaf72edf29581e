namespace BattleCore;

/// <summary>Creates the socket. The host can register its own implementation.</summary>
public static class BattleSockectFactory
{
    private static BattleSocketCreateFunc? s_createFunc;

    public static void SetCreateFunc(BattleSocketCreateFunc? createFunc) => s_createFunc = createFunc;

    public static IBattleSocket CreateBattleSocket() => s_createFunc?.Invoke() ?? new UdpSocket();
}
