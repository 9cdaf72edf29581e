namespace net;

/// <summary>A message that tells how a request went. The generator gives it to all that have a field of this name and type.</summary>
public interface IReply : ProtoBaseMessage
{
    ProtoResult Result { get; }
}

/// <summary>An answer that also grants something. The generator gives it to all that have a <see cref="CSBootyAwardList"/>.</summary>
public interface IRewardReply : IReply
{
    CSBootyAwardList Rewards { get; }
}
