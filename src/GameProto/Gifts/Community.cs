/*
 * Carries several small features that don't depend on each other: a questionnaire, an official
 * account page, a players' group, a game link and a group-buying reward. The configuration
 * messages hold what is shown, and the two data messages hold one flag each. The requests have
 * only a reserve byte, so the message type alone says what is asked.
 */
namespace net;

[Message(10160)]
public partial class CSQuestionnaireCfg { [Text(512)] public string Url; [Text(1024)] public string Title; }

[Message(10161)]
public partial class CSQuestionnaireData { public byte IsAward; }

/// <summary>The page of the game's official account.</summary>
[Message(10585)]
public partial class CSNotifyGongZhongHaoCfg
{
    [Text(1024)] public string EquityDesc, AttentionDesc, QRcodeSrc;
    public CSBootyAwardList BootyList;
    [Text(1024)] public string TitleDesc;
}

[Message(10297)]
public partial class CSNotifyJoinGroupActCfg
{
    /// <summary>
    /// Held as text, so a reader shouldn't count on its parsing as a number.
    /// </summary>
    [Text(256)] public string QQ; // number of the players' group
}

[Message(10298)]
public partial class CSNotifyJoinGroupActData { public byte IsClick; }

[Message(10299)]
public partial class CSJoinGroupActClickReq { public byte Reserve; }

[Message(10300)]
public partial class CSJoinGroupActClickRes { public ProtoResult Result; }

[Message(10296)]
public partial class CSNotifyH5GameCfg { [Text(512)] public string Url; }

[Message(10465)]
public partial class CSGroupBuyingReceiveReq { public byte Reserved; }

[Message(10466)]
public partial class CSGroupBuyingReceiveRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
