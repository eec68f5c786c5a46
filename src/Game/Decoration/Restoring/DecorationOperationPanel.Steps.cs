/*
 * Queues up to three steps in the process component: a dialogue, the guide and the completion.
 * RegisterSteps runs at each refresh and registers what is due; a step raises an InAnimReason to
 * hold off taps, and has to end its process so that the next can follow. EndSteps withdraws or
 * ends what is left when the screen is released.
 */
namespace Velmora.Game.Decoration;

// what takes turns on the decorating screen; each step asks again, when its turn comes, whether it is still due
partial class DecorationOperationPanel
{
    const int StoryPriority = 80, GuidePriority = 60, CompletionPriority = 20;
    const float GuideDelay = 0.3f;

    /// <summary>From the landing of the shine until the remark about what has just been restored is read. A tap goes on at once.</summary>
    const float LookSeconds = 2;

    Tween? guideStart, look;
    bool isGuideQueued;

    static ProcessComponent Process => GameManager.Process;

    void RegisterSteps()
    {
        if (StoryProgress.DueStory != null) Process.Register(ProcessType.ShowStoryPanel, StoryPriority, TellStory);
        // A refresh can come while the guide is waiting or showing; isGuideQueued keeps it from
        // being registered twice and tells EndGuideStep whether there is a process to end.
        if (!PlayerBehaviorModel.Instance.HasShownHelpSecondGuide() && !isGuideQueued)
        {
            isGuideQueued = true;
            Process.Register(ProcessType.ShowGuide, GuidePriority, BeginGuide);
        }
        if (StoryProgress.IsRewardDue && !Model.inAreaCompleteAnim)
        {
            // Set on registering, not on starting, so that neither another refresh nor
            // DecorationSteps on the map begins a second celebration.
            Model.inAreaCompleteAnim = true;
            RegisterInAnimReason(InAnimReason.AreaComplete);
            Process.Register(ProcessType.DecorationUpdateProgressBar, CompletionPriority, Complete);
            GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);
        }
        Process.ExecuteProcess();
    }

    /// <summary>The screen is closed: nothing of it may keep the map's steps waiting.</summary>
    void EndSteps()
    {
        // A completion still in the queue gives its flag back, so the map's step can celebrate
        // instead. Once Complete has run, the flag stays.
        if (Process.Unregister(ProcessType.DecorationUpdateProgressBar)) Model.inAreaCompleteAnim = false;
        if (look is { IsAlive: true })
        {
            // Killed without completing, the delay never opens the dialogue, so Told won't run and
            // the process must be ended here.
            look.Kill();
            Process.EndProcess(ProcessType.ShowStoryPanel);
        }
        EndGuideStep();
    }

    void TellStory()
    {
        if (StoryProgress.DueStory is not { } moment || !GameManager.UI.HasUIForm(UIFormName))
        {
            Process.EndProcess(ProcessType.ShowStoryPanel);
            return;
        }
        RegisterInAnimReason(InAnimReason.StoryPanel);
        if (dialogBubble.Active) look = Tween.Delay(LookSeconds, Begin, this);
        else Begin();

        // Told serves both as hide action and for a dialogue that fails to open; either way the
        // block is lifted and the queue goes on.
        void Begin() => GameManager.UI.ShowUIForm(nameof(StoryPanel), form => form.SetHideAction(Told), Told, moment);

        void Told()
        {
            UnregisterInAnimReason(InAnimReason.StoryPanel);
            dialogBubble.Hide();
            Process.EndProcess(ProcessType.ShowStoryPanel);
        }
    }

    void BeginGuide()
    {
        RegisterInAnimReason(InAnimReason.Guide);
        guideStart = Tween.Delay(GuideDelay, ShowGuide, this);
    }

    void ShowGuide()
    {
        UnregisterInAnimReason(InAnimReason.Guide);
        // With no button to point at, the step ends without recording the guide, so a later
        // refresh queues it again.
        if (PlayerBehaviorModel.Instance.HasShownHelpSecondGuide() || ShownButtons.FirstOrDefault() is not { } button)
        {
            EndGuideStep();
            return;
        }
        FingerGuideMenu.Show(new Guide("Story.Guide.Tap here to restore her home", button)
        {
            HasOkButton = false,
            Followed = PlayerBehaviorModel.Instance.RecordHelpSecondGuide,
            Ended = EndGuideStep,
        });
    }

    /// <summary>Who has restored something needs no guide, even if they skipped it.</summary>
    static void RecordGuide()
    {
        if (!PlayerBehaviorModel.Instance.HasShownHelpSecondGuide()) PlayerBehaviorModel.Instance.RecordHelpSecondGuide();
    }

    void EndGuideStep()
    {
        guideStart?.Kill();
        if (!isGuideQueued) return;
        isGuideQueued = false;
        Process.EndProcess(ProcessType.ShowGuide);
    }

    void Complete()
    {
        Process.EndProcess(ProcessType.DecorationUpdateProgressBar);
        // If the menu opens, this screen turns invisible and stays blocked until OnInit resets
        // Alpha and the reasons. If it fails, both the flag and the reason are taken back.
        GameManager.UI.ShowUIForm(nameof(DecorationAreaCompleteMenu), _ => Alpha = 0, () =>
        {
            Model.inAreaCompleteAnim = false;
            UnregisterInAnimReason(InAnimReason.AreaComplete);
        });
    }
}
