/*
 * Connects to the practice server and logs in from the connected callback, so the constructor
 * returns before the login is answered. Callers have to run Update until Replies rises. The first
 * reply brings the simple key, and from then on Send asks for simple encryption; before that,
 * messages go out with the account key set in the constructor.
 */
using net;
using PracticeServer;
using ProtoBase;
using Q9Game;
using ZorGame;

namespace GameLogic.Tests.Session;

/// <summary>A second client on the same account. After the login it encrypts its messages with the simple key.</summary>
internal sealed class SecondClient : IDisposable
{
    private readonly NetClient m_client = new(new ClientTcpSocket(), new NetClientConfig());

    public SecondClient(GameServer server, AuthAccountObject account)
    {
        m_client.SetEncryptKey(server.Save.Accounts.EncryptKey);
        m_client.RegEventConnected(() => Send<CSActLoginReq>(login =>
        {
            login.Uin = account.uin;
            login.AuthTime = (int)account.authtime;
            login.LoginKey = account.loginkey;
            login.SvrID = 1;
            login.BattleVersion = BattleVerifier.Version;
        }));
        m_client.RegEventRecvData(OnData);
        m_client.Connect("127.0.0.1", server.Port);
    }

    public int Replies { get; private set; }

    /// <summary>Runs a frame and returns this client.</summary>
    public SecondClient Update()
    {
        m_client.Update();
        m_client.LateUpdate();
        return this;
    }

    public void Dispose() => m_client.Close();

    public void Send<T>(Action<T> fill) where T : ProtoBaseMessage
    {
        var pkg = ProtoUtil.BuildCSMsg(Command<T>.Id);
        // The body is filled in place, so this has to happen before the package is packed.
        fill((T)pkg.Body.Find(Command<T>.Id)!);
        var buffer = new PbWriteBuf(4096);
        pkg.pack(buffer, 0, new PbStack());
        m_client.SendCsMsg(buffer, simpleEnc: Replies > 0);
        m_client.LateUpdate();
    }

    private void OnData(PbReadBuf data)
    {
        const ushort fullHead = 12867;
        data.readUInt16(out var magic, data.getUsedSize());
        // Messages with another head are neither unpacked nor counted.
        if (magic != fullHead)
            return;

        var reply = ProtoUtil.UnpackCSMsg(data)!;
        // The increment comes after the comparison, so only the first reply is read as the login's
        // answer, and Replies is already 1 when the key is set.
        if (Replies++ == 0)
            m_client.SetSimpleEncKey(reply.Body.ActLoginRes.SimpleEncKey);
    }
}
