using net;

namespace Q9Game;

/// <summary>Handles a reply or a push.</summary>
/// <param name="msg">Only valid during the call, because the next package with this command is read into the same object. Null if there is none.</param>
public delegate void CSMsgDelegate(CSMsgResult result, CSPkg? msg);
