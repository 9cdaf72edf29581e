using System.Diagnostics;
using net;
using PracticeServer;
using Q9Game;

namespace Smoke;

/// <summary>A second game in its own process, which runs another tour on this game's server.</summary>
internal sealed class GuestGame(InputDriver me) : IDisposable
{
    public const string GuestName = "Yilin";

    /// <summary>Timeout in real seconds, for a busy machine on which one game waits for another.</summary>
    public const double Patience = 200;

    private Process? m_guest;
    private ulong m_lastBattle;

    private static GameServer Server => LocalPracticeServer.Running!.Game;

    public void RunCommand(string[] words)
    {
        switch (words)
        {
            case ["walks", var tour]: StartGuest(tour); break;
            case ["agrees"]: CheckBothResults(); break;
            case ["dies"]: Kill(); break;
            case ["leaves"]: WaitForExit(); break;
            default: throw new StuckException($"a guest doesn't know how to {words[0]}");
        }
    }

    public void Dispose()
    {
        m_guest?.Kill();
        m_guest?.Dispose();
    }

    private static T ReadFromServer<T>(Func<T> question)
    {
        T answer = default!;
        Server.RunLocked(() => answer = question());
        return answer;
    }

    private void StartGuest(string tour)
    {
        // Inside this game's folder, because a killed process can't delete its own.
        var folder = Path.Combine(Engine.App.SaveFolder, "guest");
        string[] shots = me.Shots is null ? [] : ["--shots", Path.Combine(me.Shots, Path.GetFileNameWithoutExtension(tour))];
        m_guest?.Dispose();
        var program = typeof(GuestGame).Assembly.Location;
        m_guest = Process.Start("dotnet", [program, "--tour", tour, "--server", LocalPracticeServer.Running!.Address, "--data", folder, .. shots]);

        // Longer than the guest's own timeout, so that it can report where it is stuck.
        me.Patience = 4 * Patience;
        me.Until(() => m_guest.HasExited || ReadFromServer(static () => Server.Playing.Count()) == 2, "the guest doesn't come");
        if (m_guest.HasExited)
            throw new StuckException("the guest has given up on his way");

        me.Patience = Patience;
    }

    /// <summary>Checks that both games have submitted the same battle, and that the server accepts and rewards both.</summary>
    private void CheckBothResults()
    {
        static SubmittedBattle[] Settled() => ReadFromServer(static () =>
            Server.Arena.SubmittedBattles.Values.Where(static handIn => handIn.Answer is not null).ToArray());
        me.Until(() => Settled() is [var one, var other] && one.Battle.Gid == other.Battle.Gid && one.Battle.Gid != m_lastBattle,
            "not both hand the battle in");
        var both = Settled();
        m_lastBattle = both[0].Battle.Gid;
        foreach (var handIn in both)
        {
            var reply = new CSFinLevelRes();
            handIn.Answer!(reply);
            if (reply.Result.Ret != 0)
                throw new StuckException($"one isn't paid: {handIn.Check.Result}");

            if (reply is not { IsWin: 1, BootyList.AwardItemCnt: > 0 })
                throw new StuckException("one has lost");
        }

        if (!RecordSerializer.Serialize(both[0].Request.ClientData.InputData).SequenceEqual(RecordSerializer.Serialize(both[1].Request.ClientData.InputData)))
            throw new StuckException("the two have fought different battles");
    }

    private void WaitForExit()
    {
        me.Until(() => m_guest!.HasExited, "the guest stays");
        if (m_guest!.ExitCode != 0)
            throw new StuckException("the guest's tour has failed");
    }

    private void Kill()
    {
        if (m_guest!.HasExited)
            throw new StuckException("the guest has ended by himself");

        m_guest.Kill();
        me.Until(static () => ReadFromServer(static () => Server.Playing.Count()) == 1, "the server doesn't miss the guest");
    }
}
