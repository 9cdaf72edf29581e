using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A level of awakening.</summary>
/// <param name="SoulLimit">Maximum number of items for an awakening soul.</param>
/// <param name="Attrs">All bonuses of the level, including those of lower ones.</param>
public sealed record WakeUpLevel(string Name, uint SoulLimit, ResAttrImpactData[] Attrs);

/// <summary>Position of an awakening level on its map.</summary>
public readonly record struct WakeUpNode(uint Level, Vector2 Place);

/// <summary>Page to awaken a mount or wings. Each level lights a star of a constellation.</summary>
public abstract class WakeUpPage(ResSoulType type) : ChildPageBase
{
    private readonly List<MatchNodeItem> m_nodes = [];
    private ZorText m_textLv, m_textLimit;
    private Transform m_tfNodeRoot;
    [Child] private AttrChangeList m_attrs;
    [Child] private StepBar m_step;

    protected abstract uint Level { get; }

    /// <summary>Price of the next level; null at the highest one.</summary>
    protected abstract StepPrice? Price { get; }

    protected abstract bool CanWakeUp { get; }

    /// <summary>Whether the mount or wings have reached the level that the next awakening requires.</summary>
    protected abstract bool HasRequiredLevel { get; }

    /// <summary>Message that names the required level; empty if the tables don't contain it.</summary>
    protected abstract string RequiredLevelText { get; }

    /// <summary>The nodes of the map that contains the present level.</summary>
    protected abstract IEnumerable<WakeUpNode> Nodes { get; }

    public override void RefreshCurrentChildPage()
    {
        if (GetLevel(Level) is not { } now)
            return;

        m_textLv.Text = now.Name;
        var soul = SoulCfgMgr.Instance.GetSoulBaseCfgs((int)type).Find(static soul => soul.IsAwakeSoul > 0);
        var soulName = ItemConfigDataMgr.Instance.GetItemConfig((uint)(soul?.ItemID ?? 0))?.ItemName ?? "";
        m_textLimit.Text = G.R(TextDefine.ID_LABEL_WAKE_UP_SOUL_LIMIT, soulName, now.SoulLimit);
        m_attrs.ShowAttrs(now.Attrs, GetLevel(Level + 1)?.Attrs);

        // At the highest level the button stays, without a price: a tap on it says that there is no next level.
        m_step.ShowStep(Price ?? default, TextDefine.ID_BTN_COMPANION_AWAKEN, CanWakeUp, OnClickWakeUpBtn);

        var nodes = Nodes.ToList();
        AdjustIconNum(m_nodes, nodes.Count, m_tfNodeRoot);
        for (var i = 0; i < nodes.Count; i++)
        {
            var place = nodes[i].Place;
            var level = nodes[i].Level;
            var next = i + 1 < nodes.Count ? nodes[i + 1].Place : (Vector2?)null;
            m_nodes[i].Init(place, next, Level >= level, GetLevel(level)?.Attrs ?? [], GetLevel(level - 1)?.Attrs ?? []);
        }
    }

    protected abstract WakeUpLevel? GetLevel(uint level);

    /// <summary>Sends the request to awaken. Called only when the player can pay and has the level.</summary>
    protected abstract void WakeUp();

    private void OnClickWakeUpBtn()
    {
        if (Price is not { } price)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_HORSE_LV_LIMIT);
            return;
        }

        if (!Cost.Money(price.Currency, price.Money).Check())
            return;

        if (!price.HasItems)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_HORSE_NOT_ENOUGH_ITEM);
        else if (HasRequiredLevel)
            WakeUp();
        else if (RequiredLevelText.Length > 0)
            UISys.Mgr.ShowTipMsg(RequiredLevelText);
    }
}
