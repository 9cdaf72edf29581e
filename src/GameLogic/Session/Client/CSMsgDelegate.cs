using net;

namespace Q9Game;

/// <summary>Takes a reply or a push.</summary>
/// <param name="msg">Only valid during the call, because the next package of its command is read into it. Null when there is none.</param>
public delegate void CSMsgDelegate(CSMsgResult result, CSPkg? msg);
