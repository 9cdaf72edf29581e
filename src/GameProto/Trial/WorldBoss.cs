namespace net;

[Message(5505)]
public partial class CSNotifyWorldBossActTime
{
    public int OpenTime, EndTime; // server seconds
}
