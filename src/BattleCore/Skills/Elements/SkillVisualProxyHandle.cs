/*
 * Passes the life cycle of effect, line effect and sound elements on to callbacks of the view.
 * Each sealed class announces its creation in OnInit with its element data; the base class then
 * reports start, stop and destruction with the handle's GID alone. The view therefore has to
 * remember by GID what was created.
 */
namespace BattleCore;

/// <summary>Base of elements that are run by the view only.</summary>
public abstract class SkillVisualProxyHandle<T>(T elemData) : SkillTemplateHandle<T>(elemData) where T : SkillElemData
{
    protected SkillPlayVisualInterface Visual => m_playData.VisualInterface;

    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType) => NotifyView(Visual.OnHandleStart, nameof(Visual.OnHandleStart));

    public override void OnStop() => NotifyView(Visual.OnHandleStop, nameof(Visual.OnHandleStop));

    public override void OnDestroy() => NotifyView(Visual.OnHandleDestroy, nameof(Visual.OnHandleDestroy));

    /// <summary>
    /// Checks for null here because the lambda that adds ElemData is itself never null, so the
    /// check in NotifyView wouldn't catch a missing callback.
    /// </summary>
    protected void NotifyCreated(Action<uint, T>? callback, string name)
    {
        if (callback is not null)
            NotifyView(gid => callback(gid, ElemData), name);
    }

    /// <summary>
    /// Skips a callback that isn't set. An exception from the view is reported and ends here, so
    /// the calling battle code continues.
    /// </summary>
    private void NotifyView(Action<uint>? callback, string name)
    {
        try
        {
            callback?.Invoke(m_handleGID);
        }
        catch (Exception error)
        {
            VisualErrors.Report($"[Exception]SkillPlayVisualInterface.{name}. skillId:{m_skillId}.", error);
        }
    }
}

public sealed class SkillEffectHandle(SkillElemEffect elemData) : SkillVisualProxyHandle<SkillElemEffect>(elemData)
{
    public override void OnInit() => NotifyCreated(Visual.OnCreateEffectHandle, nameof(Visual.OnCreateEffectHandle));
}

public sealed class SkillLineEffectHandle(SkillElemLineEffect elemData) : SkillVisualProxyHandle<SkillElemLineEffect>(elemData)
{
    public override void OnInit() => NotifyCreated(Visual.OnCreateLineEffectHandle, nameof(Visual.OnCreateLineEffectHandle));
}

/// <summary>
/// Differs from the effect handles only in its creation callback and data type.
/// </summary>
public sealed class SkillSoundHandle(SkillElemSound elemData) : SkillVisualProxyHandle<SkillElemSound>(elemData)
{
    public override void OnInit() => NotifyCreated(Visual.OnCreateSoundHandle, nameof(Visual.OnCreateSoundHandle));
}
