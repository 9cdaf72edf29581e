using net;

namespace Q9Game;

/// <summary>The head, frame and chat frame that a player wears.</summary>
public sealed class PlayerHeadInfo
{
    /// <summary>The key of <see cref="ResDef.HeadConfig"/>.</summary>
    public ulong HeadID;

    public int HeadFrameiD;

    /// <summary>Whether the player wears a photo, which is at <see cref="IconUrl"/>.</summary>
    public bool IsCustom;

    public string IconUrl = "";
    public int ChatFrameID;

    /// <param name="headUrl">Address of the photo. Records of teammates and bots have none.</param>
    public static PlayerHeadInfo Of(int head, uint headSex, int headFrame, string? headUrl) =>
        new() { IsCustom = head == 0, HeadID = ResBinUtil.Make64Key((uint)head, headSex), HeadFrameiD = headFrame, IconUrl = headUrl ?? "" };

    /// <returns>False if nothing has changed.</returns>
    public bool Update(CSRoleBaseData role)
    {
        var headId = ResBinUtil.Make64Key((uint)role.Head, role.HeadSex);
        if (HeadID == headId && HeadFrameiD == role.HeadFrame && ChatFrameID == role.ChatFrame && IconUrl == role.HeadURL)
            return false;

        IsCustom = role.Head == 0;
        HeadID = headId;
        HeadFrameiD = role.HeadFrame;
        IconUrl = role.HeadURL;
        ChatFrameID = role.ChatFrame;
        return true;
    }
}
