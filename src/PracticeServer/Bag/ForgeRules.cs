/*
 * Handles the forge requests by changing one piece of equipment in the player's bag. A handler
 * passes its change to ChangePiece, which finds the piece by gid, refuses if there is none, runs
 * the change and then pushes the result. A change that throws a Refusal thus ends the request
 * before the push and before the reply gets its ItemGID. PieceGrowth supplies the table rows with
 * prices and limits, while Wish and Offered stay on the piece between requests.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Forge (Bag/Forge). Upgrades the level, quality and stars of equipment, rerolls its extra attributes and inlays stones.</summary>
public sealed class ForgeRules : Feature
{
    /// <summary>The highest prefix of a quality, and number of levels that the button for many raises.</summary>
    private const int c_lastPrefix = 4, c_manyLevels = 10;

    public ForgeRules()
    {
        On<CSUpEquipLevelReq, CSUpEquipLevelRes>(static (player, req, res) =>
        {
            player.ChangePiece(req.ItemGID, piece => RaiseLevel(player, piece, req.IsTen != 0 ? c_manyLevels : 1));
            res.ItemGID = req.ItemGID;
        });
        On<CSEquipReforgeReq, CSEquipReforgeRes>(static (player, req, res) =>
        {
            player.ChangePiece(req.ItemGID, piece => Reforge(player, piece));
            res.ItemGID = req.ItemGID;
        });
        On<CSEquipXilianReq, CSEquipXilianRes>(static (player, req, res) =>
        {
            player.ChangePiece(req.ItemGID, piece => RerollExtras(player, piece));
            res.ItemGID = req.ItemGID;
        });
        On<CSDealXilianResultReq, CSDealXilianResultRes>(static (player, req, res) =>
        {
            player.ChangePiece(req.ItemGID, piece => ChooseExtras(piece, takesNew: req.Agree != 0));
            res.ItemGID = req.ItemGID;
        });
        On<CSEquipInlayReq, CSEquipInlayRes>(static (player, req, res) =>
        {
            player.ChangePiece(req.ItemGID, piece => Inlay(player, piece, req.HoleID, req.StoneGID));
            res.ItemGID = req.ItemGID;
        });
        On<CSEquipRemoveStoneReq, CSEquipRemoveStoneRes>(static (player, req, res) =>
        {
            player.ChangePiece(req.ItemGID, piece => RemoveStone(player, piece, req.EquipHoleID));
            res.ItemGID = req.ItemGID;
        });
        On<CSEquipUpStarLvReq, CSEquipUpStarLvRes>(static (player, req, res) =>
        {
            player.ChangePiece(req.ItemGID, piece =>
            {
                // Must be read before the try, which may overwrite Stars.
                res.OldStarLv = piece.Stars;
                TryForStar(player, piece, req.UseItemID, req.IsAuto != 0);
            });
            res.ItemGID = req.ItemGID;
        });
    }

    /// <summary>Raises the level by up to so many, as far as the money goes.</summary>
    private static void RaiseLevel(Player player, Piece piece, int most)
    {
        var before = piece.Level;
        var currency = CurrencyType.CURRENCY_GOLD;
        var price = 0u;
        var cap = Math.Min(piece.LevelCap(), before + most);
        // The row of the present level holds the price of leaving it; the next level needs a row
        // too. Without a cap row LevelCap returns the present level, so the loop doesn't start.
        while (piece.Level < cap && piece.LevelRow(piece.Level + 1) is not null && piece.LevelRow(piece.Level) is { } step)
        {
            currency = (CurrencyType)step.MoneyType;
            // The first level skips this check and leaves a lack of money to Pay. With 250 money
            // and steps of 100, 120 and 130, two levels are raised for 220, as the third would
            // need 350.
            if (price > 0 && player.Role.Money(currency) < price + step.MoneyNum)
                break;

            price += (uint)step.MoneyNum;
            piece.Level++;
        }

        Refusal.Unless(piece.Level > before, RefusalReason.TooMany);
        player.Pay(currency, price);
        player.CountDeed(Deed.RaiseEquip, (int)(piece.Level - before));
    }

    /// <summary>Raises the prefix, or the quality after the last prefix.</summary>
    private static void Reforge(Player player, Piece piece)
    {
        var step = piece.ReforgeRow(piece.Quality, piece.Prefix) ?? throw new Refusal(RefusalReason.TooMany);
        // Kept only once, before the quality can change, because MadeQuality reports it from then
        // on.
        if (piece.FirstQuality == 0)
            piece.FirstQuality = piece.Quality;

        // Prefix 4 becomes 5, which exceeds the last one, so the piece goes to prefix 1 of the
        // next quality.
        if (++piece.Prefix > c_lastPrefix)
        {
            piece.Quality++;
            piece.Prefix = 1;
        }

        Refusal.Unless(piece.PrefixRow() is not null, RefusalReason.TooMany);
        player.Pay((CurrencyType)step.MoneyType, (uint)step.MoneyNum);
        piece.ReforgeCost += step.MoneyNum;
        // Keeps the present extras and only adds as many as the new prefix allows beyond them.
        piece.DrawExtras(piece.Extras, ServerRandom.Instance);
        // An empty list means that no choice is open, and filling it would create an offer.
        if (piece.Offered.Count > 0)
            piece.DrawExtras(piece.Offered, ServerRandom.Instance);
    }

    /// <summary>Draws other extra attributes for the player to choose. Those that he hasn't seen yet, because the answer was lost, are offered again.</summary>
    private static void RerollExtras(Player player, Piece piece)
    {
        if (piece.Offered.Count > 0)
            return;

        // The new list is both stored in Offered and filled by the draw. It stays empty if the
        // prefix allows no extras or no row is left to draw.
        piece.DrawExtras(piece.Offered = [], ServerRandom.Instance);
        if (piece.Offered.Count == 0 || piece.ReforgeRow(piece.Quality, piece.Prefix) is not { } step)
            throw new Refusal(RefusalReason.NotYet);

        player.Pay((CurrencyType)step.XiLianMoneyType, (uint)step.XiLianMoneyNum);
    }

    /// <summary>Ends the choice between the offered extra attributes and the present ones.</summary>
    private static void ChooseExtras(Piece piece, bool takesNew)
    {
        // Agreeing without an open offer must not replace the extras with an empty list.
        if (takesNew && piece.Offered.Count > 0)
            piece.Extras = piece.Offered;

        // Needs a new list: after acceptance Extras is the same object, so Clear would empty it
        // too.
        piece.Offered = [];
    }

    private static void Inlay(Player player, Piece piece, uint hole, uint stoneGid)
    {
        var stone = player.StackOf(stoneGid).ItemId;
        Refusal.Unless(piece.FitsInHole(hole, stone), RefusalReason.NotYet);
        // A filled socket keeps its stone, and the new one is taken from the bag only after this
        // check.
        Refusal.Unless(piece.Stones.TryAdd(hole, stone), RefusalReason.DoneAlready);
        player.Pay(stone, 1);
    }

    private static void RemoveStone(Player player, Piece piece, uint hole)
    {
        Refusal.Unless(piece.Stones.Remove(hole, out var stone), RefusalReason.NotOwned);
        player.Give(stone, 1);
    }

    /// <param name="isAuto">Whether to keep trying until the star is gained or the materials run out.</param>
    private static void TryForStar(Player player, Piece piece, uint materialId, bool isAuto)
    {
        var next = piece.StarRow(piece.Stars + 1) ?? throw new Refusal(RefusalReason.TooMany);
        // Id 0 is excluded so that a request without a material can't match a blank cost entry.
        var material = Array.Find(next.EquipUpStarCostList, cost => cost.ItemID == materialId && cost.ItemID != 0)
            ?? throw new Refusal(RefusalReason.NoSuchThing);
        var currency = (CurrencyType)next.CostMoneyType;
        do
        {
            player.Pay(materialId, material.ItemCnt);
            player.Pay(currency, next.CostMoneyCnt);
            piece.Wish += material.WishVal;
            // The wish points of this try count already: with 90 points, 10 more and a full value
            // of 100, the star is certain. Otherwise the draw runs from 0 to Certain - 1, so a
            // rate of 0 never wins.
            if (piece.Wish >= next.FullWishVal || ServerRandom.Instance.Next(ServerRandom.Certain) < material.SuccRate)
            {
                piece.Stars = next.StarLv;
                piece.Wish = 0;
            }
        }
        while (isAuto && piece.Stars < next.StarLv && CanPay());

        // Checked only before repeats, since each round takes both material and money.
        bool CanPay() => player.GetOrAddStack(materialId).Count >= material.ItemCnt && player.Role.Money(currency) >= next.CostMoneyCnt;
    }
}
