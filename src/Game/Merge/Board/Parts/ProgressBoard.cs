/*
 * Lays up to eleven medals and a final chest along half an ellipse, and fills a strip behind them
 * as far as the stage reached. Show rebuilds the medals from the activity's route and the player's
 * highest stage; RefreshProgress then moves forward from shownStage, opening the medals in
 * between. PlaceOf is the common source of positions for medals, chest, fill and GetStagePos.
 */
namespace Velmora.Game.Merge;

/// <summary>The main route along an arch that fills towards the final chest. Things not yet made keep their secret.</summary>
public sealed class ProgressBoard : Node
{
    /// <summary>Of the arch's middle line, whose feet stand level with this node.</summary>
    public static readonly Vector2 Radius = new(452, 272);

    public static readonly Vector2 StripSize = new(1020, 330);

    const float FinalSide = 176;

    /// <summary>Where the stages stand, in degrees from the left foot: equally far apart along the arch.</summary>
    static readonly float[] Degrees = [11, 28, 42.5f, 55.5f, 67, 78, 89, 100, 111, 123, 136, 174];

    readonly MergeLook look;
    readonly Sprite filling, finalPicture;
    readonly Node stages;
    int shownStage;

    public ProgressBoard(MergeLook look)
    {
        this.look = look;
        KeepsSides = true;
        Children =
        [
            new Sprite(look.Strip) { Pivot = Anchors.Bottom, Alpha = 0.55f, Gray = 0.6f },
            filling = new Sprite(look.Strip) { Pivot = Anchors.Bottom, FillMethod = FillMethod.LeftToRight },
            new Sprite(look.StripFoot) { Position = new(-Radius.X + 10, 4) },
            stages = new Node(),
            FinalChest = new DelayButton
            {
                Name = "FinalChest", Size = new(FinalSide), Position = PlaceOf(Degrees.Length - 1) + new Vector2(-8, 30),
                Children = [new Sprite("Sign[Glow]", 330, 330), finalPicture = new Sprite(look.Emblem, FinalSide, FinalSide)],
            },
        ];
    }

    public DelayButton FinalChest { get; }

    public Action? FinalChestTapped { init => FinalChest.Clicked = value; }

    /// <summary>
    /// Turns the angle into a point on the ellipse, with x negated so that 0 degrees is the left
    /// foot. Stage 7 at 100 degrees gives about (78, 268).
    /// </summary>
    public static Vector2 PlaceOf(int stage)
    {
        var (sin, cos) = float.SinCosPi(Degrees[stage] / 180);
        return new Vector2(-cos, sin) * Radius;
    }

    /// <summary>
    /// Stages past the last medal stand at the chest, also where a route is shorter than the arch.
    /// </summary>
    public Vector2 GetStagePos(int stage) => stage < stages.Children.Count ? ToCanvas(PlaceOf(stage)) : FinalChest.CanvasPosition;

    public void Show(MergeActivityBase activity)
    {
        // Clamped to 0 to 11, as it indexes Degrees.
        shownStage = Math.Clamp(MergeModel.Instance.CurrentMaxMergeStage, 0, Degrees.Length - 1);
        stages.DestroyChildren();
        // The last of the twelve places belongs to the chest, so at most eleven medals are made;
        // without a route there are none.
        foreach (var (stage, propId) in (activity.Tables.RouteOf(activity.MaxPropId)?.MergeRoute ?? []).Take(Degrees.Length - 1).Index())
        {
            var picture = look.Picture(activity.Tables.Props.GetDataRow(propId)?.AssetName ?? "");
            stages.Add(new Medal(picture, look.Skin) { Position = PlaceOf(stage), IsReached = stage <= shownStage });
        }
        filling.KillTweens();
        filling.FillAmount = FillUpTo(shownStage);
    }

    /// <summary>Fills up to a stage; those that are new pop open.</summary>
    public void RefreshProgress(int stage)
    {
        if (stage <= shownStage) return;
        // From stage 2 to 4 the range is 3..5, which opens medals 3 and 4; past the end it simply
        // yields fewer.
        foreach (var medal in stages.Children.OfType<Medal>().Take((shownStage + 1)..(stage + 1))) medal.Open();
        if (stage >= stages.Children.Count) finalPicture.PunchScale(0.3f, 0.6f);
        shownStage = stage;
        filling.FillTo(FillUpTo(stage), 0.5f);
    }

    /// <summary>
    /// Share of the strip's width up to the medal's right edge, with 0.5 as its middle: stage 0 has
    /// an x of about -444, so 0.5 + (-444 + 40) / 1020 is about 0.10.
    /// </summary>
    static float FillUpTo(int stage) => stage >= Degrees.Length - 1 ? 1 : 0.5f + (PlaceOf(stage).X + Medal.Side / 2) / StripSize.X;

    sealed class Medal : Shape
    {
        public const float Side = 80;

        readonly Sprite thing;
        readonly RichText secret;

        public Medal(string picture, Skin skin) : base(Side, Side, Skin.Ivory.Top, Skin.Ivory.Bottom)
        {
            (Radius, Stroke, StrokeColor) = (Side / 2, 5, Skin.Yellow.Bottom);
            Children = [thing = new Sprite(picture, Side, Side), secret = new RichText(skin.Text, 42, "?")];
        }

        public bool IsReached
        {
            set => (thing.Active, secret.Active, Scale) = (value, !value, value ? 1 : 0.72f);
        }

        public void Open()
        {
            IsReached = true;
            // Set after IsReached, which puts the scale at 1, so that the medal grows from
            // nothing.
            Scale = 0;
            Tween.Sequence(this).Append(this.ScaleTo(1.5f, 0.2f)).Append(this.ScaleTo(1, 0.3f).SetEase(Ease.InQuad));
        }
    }
}
