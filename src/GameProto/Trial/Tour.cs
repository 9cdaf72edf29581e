namespace net;

[Message(12320)]
public partial class CSNotifyTourData
{
    public uint StartTime; // server seconds
    public CSBootyAwardList HangTourBooty;
}
