namespace Q9Game;

/// <summary>Chat.</summary>
public sealed class ChatSys : BaseLogicSys<ChatSys>;
