using net;

namespace PracticeServer;

/// <summary>Privileges (Shop/Data). Sends the sum of the privileges that all features give the hero.</summary>
public sealed class PrivilegeRules : Feature
{
    /// <summary>Values are sent in ten-thousandths.</summary>
    private const int c_one = 10000;

    public override void OnRoleLogin(Player player) => Push(player);

    public static void Push(Player player) => player.Push<CSNotifyPrivilegeData>(push =>
    {
        foreach (var kind in RequestDispatcher.Features.Gather(feature => feature.Privileges(player.Role)).GroupBy(static privilege => privilege.Type))
            push.PrivilegeList.Add(new() { PrivilegeType = (byte)kind.Key, Val = (uint)MathF.Round(kind.Sum(static privilege => privilege.Value) * c_one) });
    });
}
