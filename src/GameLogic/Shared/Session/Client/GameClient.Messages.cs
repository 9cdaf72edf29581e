using net;
using ProtoBase;
using static ProtoBase.PbError;

namespace Q9Game;

/// <summary>Sends requests, and passes replies and pushes to their handlers.</summary>
public sealed partial class GameClient
{
    /// <summary>Sizes of the buffers in bytes. No package may be larger.</summary>
    private const int c_sendBuffSize = 307200, c_recvBuffSize = 512000;

    /// <summary>The first number of a package, which tells whether it has the full or the short head.</summary>
    private const ushort c_fullHead = 12867, c_shortHead = 12868;

    /// <summary>Logs the command numbers of all packages, without their content.</summary>
    public static bool ForceShowLog;

    private readonly PbWriteBuf m_sendBuff = new(c_sendBuffSize);
    private readonly PbStack m_pbStack = new();
    private readonly CSMiniPkgHead m_csMiniPkgHead = new();

    /// <summary>Sends a request and passes its reply to a handler. If it fails, is refused or gets no reply, the player sees a message.</summary>
    /// <param name="failure">The message when there is no reply, with the reason as its argument. Default for a general one.</param>
    /// <param name="onRefused">Called when the server refuses the request, in place of the message.</param>
    /// <param name="onFailed">Called after the message when the request failed for any reason.</param>
    /// <returns>False if it couldn't be sent.</returns>
    public bool SendRequest<TReq, TRes>(
        Action<TReq>? fill = null, Action<TRes>? onReply = null, bool needShowWaitUI = true, TextDefine failure = default,
        Action<ProtoResult>? onRefused = null, Action? onFailed = null)
        where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage
    {
        if (!IsStatusCanSendMsg(Command<TReq>.Id))
        {
            onFailed?.Invoke();
            return false;
        }

        var reqPkg = ProtoUtil.BuildCSMsg(Command<TReq>.Id);
        fill?.Invoke((TReq)reqPkg.Body.Find(Command<TReq>.Id)!);
        return SendCSMsg(reqPkg, Command<TRes>.Id, WithErrorMessages(onReply, failure, onRefused, onFailed), needShowWaitUI);
    }

    /// <summary>Sends a message that has no reply of its own.</summary>
    public bool SendOneWay<TReq>(Action<TReq>? fill = null) where TReq : ProtoBaseMessage
    {
        var reqPkg = ProtoUtil.BuildCSMsg(Command<TReq>.Id);
        fill?.Invoke((TReq)reqPkg.Body.Find(Command<TReq>.Id)!);
        return SendCSMsg(reqPkg, resCmd: 0, resHandler: null, needShowWaitUI: false);
    }

    /// <summary>Sends a request and shows the waiting screen until the reply arrives, which goes to the handlers of <see cref="Listen"/>.</summary>
    public bool SendForListeners<TReq, TRes>(Action<TReq> fill) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage
    {
        var reqPkg = ProtoUtil.BuildCSMsg(Command<TReq>.Id);
        fill((TReq)reqPkg.Body.Find(Command<TReq>.Id)!);
        return SendCSMsg(reqPkg, Command<TRes>.Id, ReportTimeout, needShowWaitUI: true);

        // The handlers of Listen report all other errors.
        static void ReportTimeout(CSMsgResult result, CSPkg? msg)
        {
            if (result == CSMsgResult.MsgTimeOut)
                ZorUtil.CheckHaveError(result, msg, typeof(TRes));
        }
    }

    /// <summary>Requests a reward, and shows what the player has received.</summary>
    /// <inheritdoc cref="SendRequest"/>
    public bool Claim<TReq, TRes>(Action<TReq>? fill = null) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage, IRewardReply =>
        SendRequest<TReq, TRes>(fill, static reply => ShowRewards(reply.Rewards));

    /// <summary>Opens the window that lists the received rewards.</summary>
    public static void ShowRewards(CSBootyAwardList rewards, bool withExp = false) =>
        GameEvent.Get<ICommUI>().ShowGetRewardUI(ProtoUtil.Copy(rewards)!, withExp, haveAdFun: false, AdType.AD_TYPE_SIGN);

    /// <summary>Like <see cref="Listen"/>, but passes a copy that the handler may store. The received object is reused for the next message.</summary>
    public void ListenWithCopy<T>(Action<T> handler) where T : class, ProtoBaseMessage, new() => Listen<T>(push => handler(ProtoUtil.Copy(push)!));

    /// <summary>
    /// Registers a handler for all messages of type T, both pushes and replies. Errors are shown to the player and don't reach the handler.
    /// </summary>
    public void Listen<T>(Action<T> handler, TextDefine failure = default) where T : ProtoBaseMessage =>
        RegCmdHandle(Command<T>.Id, WithErrorMessages(handler, failure));

    /// <summary>Sends a request, and passes the whole reply package or the error to the handler.</summary>
    /// <inheritdoc cref="SendRequest"/>
    public bool SendCSMsg(CSPkg reqPkg, int resCmd, CSMsgDelegate? resHandler, bool needShowWaitUI)
    {
        if (!IsStatusCanSendMsg(reqPkg.Head.Cmd))
            return false;

        if (!DoSendData(reqPkg))
        {
            resHandler?.Invoke(CSMsgResult.InternalError, null);
            m_dispatcher.NotifyCmdHandle(resCmd, CSMsgResult.InternalError, null);
            return false;
        }

        if (resHandler is null)
            return true;

        m_dispatcher.RegSeqHandle(reqPkg.Head.Echo, resCmd, resHandler);
        if (needShowWaitUI && reqPkg.Head.Echo != 0)
            GameEvent.Get<ICommUI>().ShowWaitUI(reqPkg.Head.Echo);

        return true;
    }

    public void RegCmdHandle(int cmd, CSMsgDelegate handler) => m_dispatcher.RegCmdHandle(cmd, handler);

    public void RmvCmdHandle(int cmd, CSMsgDelegate handler) => m_dispatcher.RmvCmdHandle(cmd, handler);

    /// <summary>Wraps a handler so that it only gets successful replies. Errors are shown to the player.</summary>
    public static CSMsgDelegate WithErrorMessages<T>(
        Action<T>? handler, TextDefine failure = default, Action<ProtoResult>? onRefused = null, Action? onFailed = null)
        where T : ProtoBaseMessage => (result, msg) =>
    {
        if (GetRecordOrShowError<T>(result, msg, failure, onRefused) is { } record)
            handler?.Invoke(record);
        else
            onFailed?.Invoke();
    };

    private static T? GetRecordOrShowError<T>(CSMsgResult result, CSPkg? msg, TextDefine failure, Action<ProtoResult>? onRefused) where T : ProtoBaseMessage
    {
        if (failure != default && result != CSMsgResult.NoError)
        {
            UISys.Mgr.ShowTipMsg(failure, result);
            return default;
        }

        if (ZorUtil.CheckHaveError(result, msg, typeof(T)))
            return default;

        var record = (T)msg!.Body.Find(Command<T>.Id)!;
        if (record is not IReply { Result: { Ret: not 0 } refusal })
            return record;

        (onRefused ?? UISys.Mgr.ShowTipMsg)(refusal);
        return default;
    }

    /// <summary>Whether a message can be sent now. If not, the player is told that the connection is lost.</summary>
    private bool IsStatusCanSendMsg(int cmd)
    {
        if (IsEntered || (Status == GameClientStatus.StatusLogin && cmd == Command<CSActLoginReq>.Id))
            return true;

        UISys.Mgr.ShowTipMsg(TextDefine.ID_ERR_NETWORKD_DISCONNECT);
        return false;
    }

    /// <summary>Encodes and sends a package. False when either fails.</summary>
    private bool DoSendData(CSPkg reqPkg)
    {
        m_sendBuff.clearUsedData();
        var error = reqPkg.pack(m_sendBuff, 0, m_pbStack);
        if (error != ErrorType.PB_NO_ERROR)
        {
            DLogger.EditorFatal("pkg encode failed, CmdId[{0}] Err[{1}]", reqPkg.Head.Cmd, error);
            return false;
        }

        LogCommand("[c-s] CmdId[{0}]", reqPkg.Head.Cmd);
        return m_connect?.SendCsMsg(m_sendBuff, simpleEnc: false) ?? false;
    }

    private void OnRecvData(PbReadBuf data)
    {
        var start = data.getUsedSize();
        m_csMiniPkgHead.unpack(data, 0, m_pbStack);
        m_heartBeat.OnAlive();
        data.setUsedSize(start);
        LogCommand("[s-c] Recv CmdId[{0}]", m_csMiniPkgHead.Cmd);
        switch (m_csMiniPkgHead.Magic)
        {
            case c_shortHead:
                if (ProtoUtil.UnpackCSMiniMsg(data) is { } push)
                    m_dispatcher.NotifyMiniMsg(push);

                break;
            case c_fullHead:
                if (ProtoUtil.UnpackCSMsg(data) is { } pkg)
                    m_dispatcher.NotifyMsg(pkg);

                break;
            default:
                DLogger.Warning("unpack proto failed, invalid magic {0}", m_csMiniPkgHead.Magic);
                break;
        }
    }

    private static void LogCommand(string format, int cmd)
    {
        if (ForceShowLog && cmd != Command<CSHeatBeatReq>.Id && cmd != Command<CSHeatBeatRes>.Id)
            DLogger.Warning(format, cmd);
    }
}
