namespace Velmora.Game.Duel;

/// <summary>
/// How the duel stands: both players, their flags, and a bar that each pushes towards the other. It begins with what was last seen
/// and moves on to what is true. Flags that a level pays land on it one by one.
/// </summary>
public sealed class PkSorce : Node, IItemFlyReceiver
{
    const float LeastHalf = 250, Contested = 160, BarWidth = 2 * LeastHalf + Contested, BarHeight = 97, FaceX = 395, FaceSize = 160;

    readonly Sprite selfHead, targetHead, flag;
    readonly RichText selfText, targetText;
    readonly NamePanelManager selfName, targetName;
    readonly Clip selfHalf;
    int shownSelf, shownTarget;

    public PkSorce()
    {
        KeepsSides = true;
        Children =
        [
            new ButtonFace(BarWidth, BarHeight, Skin.Red) { Y = -20, Radius = 24 },
            selfHalf = new Clip
            {
                Position = new(-BarWidth / 2, -20), Pivot = Anchors.Left, Size = new(BarWidth / 2, BarHeight + 30),
                Children = [new ButtonFace(BarWidth, BarHeight, Skin.Blue) { Anchor = Anchors.Left, Pivot = Anchors.Left, Radius = 24 }],
            },
            selfText = new RichText(Skin.Blue.Text, 64)
            {
                Name = "SelfSorce", Position = new(-215, -14), Size = new(170, 80), Wrap = false,
            },
            targetText = new RichText(Skin.Red.Text, 64)
            {
                Name = "TargetSorce", Position = new(215, -14), Size = new(170, 80), Wrap = false,
            },
            selfName = new NamePanelManager(Skin.Blue.Text, 44) { Position = new(-180, 62), Size = new(250, 60), Align = TextAlign.Left },
            targetName = new NamePanelManager(Skin.Red.Text, 44) { Position = new(180, 62), Size = new(250, 60), Align = TextAlign.Right },
            flag = new Sprite("TotalItemAtlas[PkItem]", 116, 116) { Y = -10 },
            selfHead = new Sprite("HeadPortrait_0", FaceSize, FaceSize) { X = -FaceX },
            targetHead = new Sprite("HeadPortrait_0", FaceSize, FaceSize) { X = FaceX },
            Reel = new PortraitReel(FaceSize) { X = FaceX },
        ];
    }

    public ReceiverType ReceiverType => ReceiverType.Common;
    public Node GetReceiverSceneObject => this;

    internal PortraitReel Reel { get; }

    static PkGameModel Duel => PkGameModel.Instance;

    /// <summary>The width of the player's half.</summary>
    public static float WidthOf(int own, int rival) => LeastHalf + Contested * (own + rival == 0 ? 0.5f : own / ((float)own + rival));

    /// <param name="isAutoProgressAnim">False: it waits for flags to land.</param>
    public void Init(bool isAutoProgressAnim = true)
    {
        var (self, rival) = (Duel.Self, Duel.Rival);
        (selfHead.Key, targetHead.Key) = ($"HeadPortrait_{self.PlayerHeadPortrait}", $"HeadPortrait_{rival.PlayerHeadPortrait}");
        selfName.OnInit(self.PlayerName);
        targetName.OnInit(rival.PlayerName);
        Show(Duel.Data.SelfOldSorce, Duel.Data.TargetOldSorce, seconds: 0);
        if (isAutoProgressAnim) SetProgress();
        else RewardManager.Instance.RegisterItemFlyReceiver(this);
    }

    public Vector2 GetItemTargetPos(TotalItemData type) => type == TotalItemData.Pk ? flag.WorldPosition : new(0, -2);

    public void OnFlyHit(TotalItemData type)
    {
        if (type != TotalItemData.Pk) return;
        GameManager.Sound.PlayAudio("SFX_League_List_Insert");
        flag.KillTweens(complete: true);
        flag.PunchScale(-0.1f, 0.1f, swings: 1);
        RewardEffects.Hit(this, flag.Position);
        Show(Math.Min(shownSelf + 1, Duel.Self.ItemNum), shownTarget, seconds: 0.2f);
        Duel.RecordOldSorce();
    }

    public void OnFlyEnd(TotalItemData type) => SetProgress();

    protected override void OnDisable() => RewardManager.Instance.UnregisterItemFlyReceiver(this);

    void SetProgress()
    {
        Show(Duel.Self.ItemNum, Duel.Rival.ItemNum, seconds: 0.8f);
        Duel.RecordOldSorce();
    }

    void Show(int self, int target, float seconds)
    {
        shownSelf = self;
        shownTarget = target;
        selfText.Text = $"{self}";
        targetText.Text = $"{target}";
        this.KillTweens();
        if (seconds == 0) Split(WidthOf(self, target));
        else Tween.Value(selfHalf.Width, WidthOf(self, target), seconds, Split, this);
    }

    void Split(float ownWidth) => (selfHalf.Width, flag.X) = (ownWidth, ownWidth - BarWidth / 2);
}
