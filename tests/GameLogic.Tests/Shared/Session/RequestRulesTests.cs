/*
 * Compares the requests that the compiled client refers to with the commands that the practice
 * server's dispatcher lists. The test reads type references from the client assembly's metadata,
 * resolves them to message types, and removes those whose command belongs to a feature. What
 * remains must equal the list of unreachable requests, so the test fails both when a request lacks
 * a handler and when a listed one gains a handler or is no longer referenced.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using net;
using PracticeServer;
using ProtoBase;
using Q9Game;

namespace GameLogic.Tests.Session;

public sealed class RequestRulesTests
{
    /// <summary>Requests that players can't cause: those of duels and of two unused windows, and one that is only written to files.</summary>
    private static readonly Type[] s_unreachable =
    [
        typeof(CSPvpConfirmMatchReq), typeof(CSContinuePvpBattleReq), typeof(CSPvpBattleLeaveReq), typeof(CSPvpReliveReq),
        typeof(CSBossReRandSkillReq), typeof(CSHellLevelConfirmSkillReq), typeof(CSHellLevelReRandSkillReq),
        typeof(CSLevelVerifyBattleReq),
    ];

    /// <summary>The server refuses requests without a handler.</summary>
    [Fact]
    public void The_server_handles_every_request_that_the_client_sends()
    {
        using var file = new PEReader(File.OpenRead(typeof(GameClient).Assembly.Location));
        var code = file.GetMetadataReader();
        // GetType returns null for a name that isn't a message in this namespace, and OfType drops
        // those below.
        var named = code.TypeReferences.Select(code.GetTypeReference).Select(type => typeof(CSPkg).Assembly.GetType($"net.{code.GetString(type.Name)}"));
        var asked = named.OfType<Type>().Where(static type => type.Name.EndsWith("Req", StringComparison.Ordinal) && CommandOf(type) != 0);
        var ruled = RequestDispatcher.Features.SelectMany(static feature => feature.Commands).ToHashSet();
        Assert.Equal(Names(s_unreachable), Names(asked.Where(type => !ruled.Contains(CommandOf(type)))));

        static IEnumerable<string> Names(IEnumerable<Type> types) => types.Select(static type => type.Name).Order();
    }

    /// <summary>
    /// Zero stands for a type without the attribute, which the test leaves out.
    /// </summary>
    private static int CommandOf(Type message) => message.GetCustomAttribute<MessageAttribute>()?.Command ?? 0;
}
