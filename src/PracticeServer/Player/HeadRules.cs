/*
 * Manages what a hero owns and wears for his looks. Looks holds the owned portraits, frames and
 * photos, and the role's base data holds what he wears. Unlock checks the table's condition, takes
 * payment and adds an item; Wear puts on only what is owned. Photos take another path: they are
 * uploaded, reviewed when the list is opened, and then worn by their Gid. Portrait and photo
 * exclude each other, so putting on one clears the other's fields. Login grants the free items,
 * and the heartbeat handles expiry.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Portraits, photos, frames (Player/Portraits, Player/PortraitWindow). Unlocks portraits, photos, and frames for heads and chat messages, and sets those in
/// use.
/// </summary>
public sealed class HeadRules : Feature
{
    /// <summary>Number of photos that a hero can have.</summary>
    private const int c_mostPhotos = 5;

    /// <summary>How an item is unlocked.</summary>
    private const int c_given = 0, c_bought = 1, c_byItem = 2, c_withFashion = 3;

    public HeadRules()
    {
        On<CSGetHeadInfoReq, CSGetHeadInfoRes>((player, _, res) =>
        {
            // Photos are reviewed as soon as the player opens the list again.
            var looks = player.Role.Get<Looks>();
            // Photos with neither flag set are still waiting. Exactly one flag is set below, so a
            // photo is judged once.
            foreach (var photo in looks.Photos.Where(static photo => photo is { IsVerified: false, IsRefused: false }))
            {
                photo.IsVerified = Photos.IsFit(player.Server.Save, photo.Url);
                photo.IsRefused = !photo.IsVerified;
            }

            // Filled after the review, so the answer already shows its results.
            looks.FillHeadInfo(res, player.Role.Base);
        });
        On<CSSetHeadReq, CSSetHeadRes>(static (player, req, _) =>
        {
            // A photo that isn't verified is treated like one that doesn't exist. The result
            // matters just for a GID other than 0, because 0 asks for a portrait.
            var photo = player.Role.Get<Looks>().Photos.Find(photo => photo.Gid == req.GID && photo.IsVerified);
            if (req.GID == 0)
                WearHead(player, req.HeadID, req.Sex);
            else
                WearPhoto(player, photo ?? throw new Refusal(RefusalReason.NotOwned));
        });
        On<CSSetHeadFrameReq, CSSetHeadFrameRes>(static (player, req, _) =>
            Wear(player, static looks => looks.Frames, req.HeadFrameID, role => role.HeadFrame = (int)req.HeadFrameID));
        On<CSSetChatFrameReq, CSSetChatFrameRes>(static (player, req, _) =>
            Wear(player, static looks => looks.ChatFrames, req.ChatFrameID, role => role.ChatFrame = (int)req.ChatFrameID));
        On<CSUnlockHeadReq, CSUnlockHeadRes>((player, req, _) =>
        {
            // The same HeadID can stand for different portraits by sex, so both are needed to find
            // the row and to build the key.
            var head = Tables<HeadConfig>.Rows.Find(cfg => cfg.HeadID == (int)req.HeadID && cfg.Sex == req.Sex);
            // When there is no such row, both arguments are null, and Unlock refuses the request.
            Unlock(player, looks => looks.Heads, Looks.HeadKey((uint)req.HeadID, req.Sex), head?.ActiveType, head?.ActiveCondition.ArrConditionParam);
        });
        On<CSUnlockHeadFrameReq, CSUnlockHeadFrameRes>((player, req, _) =>
        {
            var frame = Tables<HeadFrameConfig>.Rows.Find(cfg => cfg.HeadFrameID == (int)req.HeadFrameID);
            Unlock(player, looks => looks.Frames, req.HeadFrameID, frame?.ActiveType, frame?.ActiveCondition.ArrConditionParam);
        });
        On<CSUnlockChatFrameReq, CSUnlockChatFrameRes>((player, req, _) =>
        {
            var frame = Tables<ChatFrameConfig>.Rows.Find(cfg => cfg.ChatFrameID == (int)req.ChatFrameID);
            Unlock(player, looks => looks.ChatFrames, req.ChatFrameID, frame?.ActiveType, frame?.ActiveCondition.ArrConditionParam);
        });
        On<CSUploadPhotoReq, CSUploadPhotoRes>((player, req, _) =>
        {
            var looks = player.Role.Get<Looks>();
            // Refused and waiting photos count too, until they are deleted.
            if (looks.Photos.Count == c_mostPhotos)
                throw new Refusal(RefusalReason.TooMany);

            Refusal.Unless(Photos.Contains(player.Server.Save, req.URL), RefusalReason.NoSuchThing);
            // The number is taken from a counter and not from the list's length, so deleting a
            // photo doesn't free its Gid: after deleting 2 out of 1 to 3, the next upload is 4.
            looks.Photos.Add(new() { Gid = ++looks.LastPhoto, Url = req.URL });

            // The host app has already reviewed its players' pictures.
            if (req.IsWeChat != 0 && player.Edition.IsHosted)
                WearPhoto(player, looks.Photos[^1]);
            else
                PushLooks(player);
        });
        On<CSDeletePhotoReq, CSDeletePhotoRes>((player, req, _) =>
        {
            var looks = player.Role.Get<Looks>();
            looks.Photos.RemoveAll(photo => photo.Gid == req.GID);
            // Without this the hero would go on wearing a photo that is no longer in his list.
            if (looks.WornPhoto == req.GID)
                WearDefaultHead(player);

            PushLooks(player);
        });
    }

    /// <summary>Puts on the default portrait of the hero's body type.</summary>
    public static void WearDefaultHead(Player player)
    {
        // Resets photo and portrait together, but doesn't send the looks. The deletion does that
        // itself afterwards.
        player.Role.Get<Looks>().WornPhoto = 0;
        player.Role.Base.Head = NewHero.Head;
        player.Role.Base.HeadSex = (byte)player.Role.Base.BodyType;
        player.Role.Base.HeadURL = "";
        player.PushBase();
        player.Server.UpdateForFriends(player.Role);
    }

    public static void PushLooks(Player player) => player.Push<CSGetHeadInfoRes>(info => player.Role.Get<Looks>().FillHeadInfo(info, player.Role.Base));

    /// <summary>The attribute bonuses of the frames that the hero wears.</summary>
    public override IEnumerable<ResAttrImpactData> Attributes(Role role)
    {
        var frame = Tables<HeadFrameConfig>.Rows.Find(cfg => cfg.HeadFrameID == role.Base.HeadFrame);
        var chatFrame = Tables<ChatFrameConfig>.Rows.Find(cfg => cfg.ChatFrameID == role.Base.ChatFrame);
        // A frame without a row in its table adds no bonus.
        return [.. frame?.ImpactData ?? [], .. chatFrame?.ImpactData ?? []];
    }

    public override void OnHeartbeat(Player player)
    {
        if (!player.Role.Get<Looks>().Expire(player.Role.Base))
            return;

        // Strength is sent again because worn frames add attributes.
        player.PushStrength();
        PushLooks(player);
        TitleRules.Push(player);
        player.Server.WorldMap.UpdateAppearance(player);
    }

    public override void OnRoleLogin(Player player)
    {
        // Deals with expired items at once, without waiting for the first heartbeat.
        OnHeartbeat(player);
        var looks = player.Role.Get<Looks>();
        // TryAdd keeps the time of the first grant at later logins, and also gives older heroes
        // any free item that was added to the table since.
        foreach (var cfg in Tables<HeadConfig>.Rows.Where(static cfg => cfg.ActiveType == c_given))
            looks.Heads.TryAdd(Looks.HeadKey((uint)cfg.HeadID, cfg.Sex), GameServer.Now);

        foreach (var cfg in Tables<HeadFrameConfig>.Rows.Where(static cfg => cfg.ActiveType == c_given))
            looks.Frames.TryAdd((ulong)cfg.HeadFrameID, GameServer.Now);

        foreach (var cfg in Tables<ChatFrameConfig>.Rows.Where(static cfg => cfg.ActiveType == c_given))
            looks.ChatFrames.TryAdd((ulong)cfg.ChatFrameID, GameServer.Now);

        PushLooks(player);
    }

    private static void WearHead(Player player, uint id, byte sex)
    {
        Wear(player, static looks => looks.Heads, Looks.HeadKey(id, sex), role =>
        {
            role.Head = (int)id;
            role.HeadSex = sex;
            role.HeadURL = "";
        });
        // Reached only when Wear hasn't thrown, so a refused portrait leaves the worn photo in
        // place.
        player.Role.Get<Looks>().WornPhoto = 0;
    }

    private static void WearPhoto(Player player, Looks.Photo photo)
    {
        // An upload that comes from the host app gets here without a review, so the photo is
        // marked here. OnHeadInfo's review then skips it.
        photo.IsVerified = true;
        player.Role.Base.Head = 0;
        player.Role.Base.HeadURL = photo.Url;
        player.Role.Get<Looks>().WornPhoto = photo.Gid;
        player.PushBase();
        player.Server.UpdateForFriends(player.Role);
        PushLooks(player);
    }

    /// <summary>Puts an unlocked item on. Refuses the request when the hero doesn't have it.</summary>
    private static void Wear(Player player, Func<Looks, Dictionary<ulong, uint>> things, ulong key, Action<CSRoleBaseData> wear)
    {
        // The selector names the dictionary to look in, which lets portraits, frames and chat
        // frames share this method.
        if (!things(player.Role.Get<Looks>()).ContainsKey(key))
            throw new Refusal(RefusalReason.NotOwned);

        wear(player.Role.Base);
        player.PushStrength();
        PushLooks(player);
    }

    private static void Unlock(Player player, Func<Looks, Dictionary<ulong, uint>> things, ulong key, byte? activeType, int[]? condition)
    {
        var owned = things(player.Role.Get<Looks>());
        // An item that is already owned is refused before any payment. A null condition means that
        // the table has no such item.
        if (owned.ContainsKey(key) || condition is null)
            throw new Refusal(RefusalReason.NotOwned);

        // The layout of the condition depends on the type: currency and amount when bought, item
        // and amount when paid by item, and fashion, currency and amount when a fashion is needed.
        // The cast to CurrencyType selects the overload of Pay. Free items end in the refusal,
        // since login grants them, and so does a missing fashion.
        if (activeType == c_bought)
            player.Pay((CurrencyType)condition[0], (uint)condition[1]);
        else if (activeType == c_byItem)
            player.Pay((uint)condition[0], (uint)condition[1]);
        else if (activeType == c_withFashion && player.Role.OwnedFashion(condition[0]) is not null)
            player.Pay((CurrencyType)condition[1], (uint)condition[2]);
        else
            throw new Refusal(RefusalReason.NotOwned);

        // Add would throw on a key that exists, which the check at the top rules out. The value is
        // the time of the unlock.
        owned.Add(key, GameServer.Now);
        PushLooks(player);
    }
}
