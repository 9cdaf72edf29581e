namespace net;

[Message(2050)]
public partial class CSNotifyCurrencyChange
{
    public int CurrencyType;
    public uint CurrencyCnt; // the new total
}
