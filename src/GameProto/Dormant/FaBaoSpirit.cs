/*
 * Pairs requests and results for levelling up, raising the quality of, wearing, taking off and
 * wishing for spirits. A spirit is named by its GID, and wearing or taking off also needs a
 * FaBaoType. Results other than those for quality and wishes tell only success or failure, not the
 * new state.
 */
namespace net;

[Message(6814)]
public partial class CSFaBaoSpiritUpLvReq { public uint GID; }

[Message(6815)]
public partial class CSFaBaoSpiritUpLvRes { public ProtoResult Result; }

[Message(6816)]
public partial class CSFaBaoSpiritQualityUpReq
{
    /// <summary>
    /// Names the spirit to be raised. Putting it into SpiritGIDList as well would also name it as
    /// consumed.
    /// </summary>
    public uint MainGID;
    [Count<byte>("SpiritCnt", 200)] public List<uint> SpiritGIDList; // the spirits consumed
}

[Message(6817)]
public partial class CSFaBaoSpiritQualityUpRes { public ProtoResult Result; public CSFaBaoSpiritEntry MainSpirit; }

[Message(6818)]
public partial class CSFaBaoSpiritWearReq { public int FaBaoType; public uint FaBaoSpiritGID; }

[Message(6819)]
public partial class CSFaBaoSpiritWearRes { public ProtoResult Result; }

[Message(6820)]
public partial class CSFaBaoSpiritUnWearReq { public int FaBaoType; public uint FaBaoSpiritGID; }

[Message(6821)]
public partial class CSFaBaoSpiritUnWearRes { public ProtoResult Result; }

[Message(6822)]
public partial class CSFaBaoSpiritWishReq { public int WishType; }

[Message(6823)]
public partial class CSFaBaoSpiritWishRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
