using net;
using ResDef;

namespace Q9Game;

/// <summary>Link to a piece of equipment in a message: "[1|name|item id|quality|high half of the owner's id|low half]".</summary>
public sealed class ChatLinkParam : IZorLinkParam
{
    /// <summary>First part of a link to equipment. There are no other types of links.</summary>
    private const string c_goods = "1";

    private string? m_desc;
    private ulong m_itemGid, m_quality, m_owner;

    public static string BuildLinkChatInfo(string name, uint itemGid, int quality, ulong owner) =>
        $"[{c_goods}|{name}|{itemGid}|{quality}|{owner >> 32}|{(uint)owner}]";

    /// <summary>Parses a link. It comes from other players, so an invalid one is ignored and shows no text.</summary>
    public void InitParam(string formatString, object? exData)
    {
        var parts = formatString.Split(['[', '|', ']'], StringSplitOptions.RemoveEmptyEntries);
        if (parts is not [c_goods, var name, var gid, var quality, var high, var low])
            return;

        if (!ulong.TryParse(gid, out m_itemGid) || !ulong.TryParse(quality, out m_quality))
            return;

        if (!uint.TryParse(high, out var upper) || !uint.TryParse(low, out var lower))
            return;

        m_desc = name;
        m_owner = ((ulong)upper << 32) | lower;
    }

    public string GetText()
    {
        if (m_desc is null)
            return "";

        var isColoured = m_quality >= (ulong)ColorQuality.COLOR_LV;
        return isColoured ? UICommonCfg.GetColorDesc($"[{m_desc}]", (int)m_quality) : $"[{m_desc}]";
    }

    public void LinkOnClick()
    {
        GameClient.Instance.SendRequest<CSItemDetailReq, CSItemDetailRes>(req => (req.RoleID, req.ItemGID) = (m_owner, (uint)m_itemGid), res =>
        {
            var goods = new GoodsInfo();
            goods.UpdateData(ProtoUtil.Copy(res.ItemDetail)!);
            EquipItem.CommonClickFunc(goods, isOtherPlayer: !ActorHelper.IsSelfRoleId(m_owner));
        });
    }
}
