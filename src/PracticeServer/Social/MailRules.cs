using net;

namespace PracticeServer;

/// <summary>Mail (Social/Mail). Lists a hero's letters, and gives what is attached to them.</summary>
public sealed class MailRules : Feature
{
    private const string c_sender = "驿站|Post station";

    public MailRules()
    {
        On<CSMailQueryListReq, CSMailQueryListRes>(List);
        On<CSMailQueryDetailReq, CSMailQueryDetailRes>(static (player, req, res) => Read(player, Find(player, req.MailID), res.MailData));
        On<CSMailGetAttachReq, CSMailGetAttachRes>(static (player, req, res) => Fetch(player, req.MailID, res.MailData));
        On<CSMailGetAllAttachReq, CSMailGetAllAttachRes>(static (player, req, res) =>
        {
            foreach (var id in req.AllMailID)
            {
                // A letter that can't be given doesn't hold up the others.
                var answer = new CSMailGetAttachRes();
                RequestDispatcher.RunOrRollBack(player, answer, () => Fetch(player, id, answer.MailData));
                res.MailGetAllAttach.Add(new() { Result = answer.Result, MailData = answer.MailData });
            }

            // The reply has no result of its own, so the first letter tells that nothing was paid.
            if (!player.Server.Save.Save())
            {
                var refusal = new Refusal(RefusalReason.CannotSave);
                res.MailGetAllAttach.Clear();
                refusal.FillResult(res.MailGetAllAttach.AddNew().Result);
                throw refusal;
            }
        });
    }

    public override void OnRoleLogin(Player player)
    {
        var box = player.Role.Get<Mailbox>();
        box.Letters.RemoveAll(static letter => letter.ExpireTime != 0 && letter.ExpireTime <= GameServer.Now);
        if (box.LastId > 0)
        {
            PushUnreadCount(player, box);
            return;
        }

        player.Mail("初入江湖|Welcome, wanderer",
            @"少侠：\n\n江湖路远，这点盘缠请收下。镇上的人都好说话，不妨交几个朋友。"
            + @"|Young hero,\n\nThe road is long: take this for your first days on it. The townsfolk are kind, so make some friends among them.",
            Prize.Gold(2000), Prize.Diamond(50), Prize.Goods(ChatRules.Horn, 5));
    }

    /// <summary>Sends the number of unread letters, because a client that has reconnected may have missed one.</summary>
    private static void PushUnreadCount(Player player, Mailbox box)
    {
        var unread = box.Letters.Count(static letter => letter.ReadTime == 0);
        if (unread > 0)
            player.Push<CSMailQueryNewNumRes>(push => push.NewMailNum = unread);
    }

    /// <summary>
    /// Lists the letters since the client's latest one, including those of the same second, because another may have arrived in it, and all with items that
    /// weren't claimed, as a letter has an earlier time if the clock was set back. What the reply has no room for follows in further lists.
    /// </summary>
    private static void List(Player player, CSMailQueryListReq req, CSMailQueryListRes res)
    {
        var pages = player.Role.Get<Mailbox>().Letters.Where(letter => letter.SendTime >= req.LatestTime || letter.HasUnclaimed)
            .Reverse().Chunk(CSMailQueryListRes.MailListDataMax).ToList();
        if (pages.Count > 0)
            FillList(player, pages[0], res);

        foreach (var page in pages.Skip(1))
            player.Push<CSMailQueryListRes>(push => FillList(player, page, push));
    }

    private static void FillList(Player player, Mailbox.Letter[] letters, CSMailQueryListRes list)
    {
        foreach (var letter in letters)
        {
            list.MailListData.Add(new()
            {
                MailID = letter.Id,
                SenderName = player.Localize(c_sender),
                Title = player.Localize(letter.Title),
                SendTime = letter.SendTime,
                ExpireTime = letter.ExpireTime,
                ReadTime = letter.ReadTime,
                HaveAttach = (byte)(letter.Enclosures.Count > 0 ? 1 : 0),
                AttachFetched = (byte)(letter.IsFetched ? 1 : 0),
            });
        }
    }

    private static Mailbox.Letter Find(Player player, ulong id) =>
        player.Role.Get<Mailbox>().Letters.Find(letter => letter.Id == id) ?? throw new Refusal(RefusalReason.NoSuchThing);

    /// <summary>Whether the items of a letter can be claimed. Equipment waits for a free slot among those that the hero has.</summary>
    private static bool HasRoom(Player player, Mailbox.Letter letter)
    {
        var (bag, prizes) = (player.Role.Get<Bag>(), letter.Prizes());
        return bag.HasRoomFor(prizes) && !(bag.IsFull && Array.Exists(prizes, static prize => prize.IsEquipment));
    }

    /// <summary>Gives the items of a letter, once.</summary>
    private static void Fetch(Player player, ulong id, CSMailData shown)
    {
        var letter = Find(player, id);
        Refusal.Unless(!letter.IsFetched, RefusalReason.DoneAlready);
        Refusal.Unless(HasRoom(player, letter), RefusalReason.BagFull);
        letter.IsFetched = true;
        if (letter.ExpireTime == 0)
            letter.ExpireTime = GameServer.Now + MailDelivery.KeptSeconds;

        foreach (var prize in letter.Prizes())
            player.Give(prize);

        Read(player, letter, shown);
    }

    /// <summary>Marks a letter as read, and fills in its text and items.</summary>
    private static void Read(Player player, Mailbox.Letter letter, CSMailData shown)
    {
        if (letter.ReadTime == 0)
            letter.ReadTime = GameServer.Now;

        shown.MailID = letter.Id;
        shown.SenderName = player.Localize(c_sender);
        shown.Title = player.Localize(letter.Title);
        shown.Content = player.Localize(letter.Text);
        shown.SendTime = letter.SendTime;
        shown.ExpireTime = letter.ExpireTime;
        shown.ReadTime = letter.ReadTime;
        shown.AttachFetched = (byte)(letter.IsFetched ? 1 : 0);
        shown.AttachData.AddPrizes(letter.Prizes());
    }
}
