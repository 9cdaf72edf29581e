namespace net;

/// <summary>A reply with the result of a request. The generator implements it for all messages with such a field.</summary>
public interface IReply : ProtoBaseMessage
{
    ProtoResult Result { get; }
}

/// <summary>A reply with rewards. The generator implements it for all replies with a <see cref="CSBootyAwardList"/>.</summary>
public interface IRewardReply : IReply
{
    CSBootyAwardList Rewards { get; }
}
