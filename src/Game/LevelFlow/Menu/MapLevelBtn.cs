/*
 * Shows a level number on the map's button, with a star tag for harder levels, and opens
 * LevelPlayMenu on a click. The shown number is kept in DataNode apart from the player's progress,
 * so it can lag behind after a win. Init draws it through ShowLevel; PlayLevelAnim brings it up to
 * date and redraws it during the squash.
 */
namespace Velmora.Game.LevelFlow;

/// <summary>The map's way into the next level. After a win it keeps the old number until its turn comes to squash to the new one.</summary>
public sealed class MapLevelBtn : Node
{
    readonly Node tag;
    readonly RichText tagText;

    public MapLevelBtn()
    {
        Size = new(440, 210);
        Children =
        [
            Level_Btn = new CandyButton(440, 210, Skin.Green, "Common.Level")
            {
                Name = "LevelButton", Clicked = LevelPlayMenu.Open, Face = { Stitched = true },
            },
        ];
        tag = Level_Btn.Add(new Sprite("TotalItemAtlas[Star]", 112, 112)
        {
            Position = new(196, 88), Rotation = -10,
            Children = [tagText = new RichText(Skin.Red.Text, 46) { Y = -8 }],
        });
    }

    /// <summary>The number it shows: after a win the old one, until its step comes.</summary>
    public static int ShownLevel
    {
        // With nothing stored it follows the player's level, so it lags only after an older number
        // has been written.
        get => GameManager.DataNode.GetData("NowLevel", GameManager.PlayerData.NowLevel);
        set => GameManager.DataNode.SetData("NowLevel", value);
    }

    public CandyButton Level_Btn { get; }

    public void Init() => ShowLevel(ShownLevel);

    public void ShowLevel(int level)
    {
        // Hardness is looked up by the real level, while the label shows the number as passed in.
        var hardness = DTLevelUtil.GetLevelHard(GameManager.PlayerData.RealLevel(level));
        Level_Btn.Skin = hardness == LevelHardness.Normal ? Skin.Green : Velvet.Of(hardness).Ribbon;
        Level_Btn.Face.Label!.SetParameterValue("0", $"{level}");
        // Longer numbers get smaller type: 9 has 92, 10 has 86, 100 has 76 and 1000 has 68.
        Level_Btn.Face.FontSize = level switch { < 10 => 92, < 100 => 86, < 1000 => 76, _ => 68 };
        (tag.Active, tagText.Text) = (hardness != LevelHardness.Normal, $"x{LevelHardness.Multiplier(hardness)}");
    }

    /// <summary>
    /// Replaces the click action, so LevelPlayMenu no longer opens unless the new action does it.
    /// </summary>
    public void SetLevelBtnEvent(Action action) => Level_Btn.Clicked = action;

    public void PlayLevelAnim(Action? finishAction = null)
    {
        // Comes first because Init reads it in the middle of the animation.
        ShownLevel = GameManager.PlayerData.NowLevel;
        // Finishes a squash still under way, so that the new one starts from the resting scale.
        this.KillTweens(complete: true);
        // The squash is deepest at 0.25 s, when the sparks start; the number changes at 0.28 s,
        // and at 0.4 s the button is back and finishAction runs.
        Tween.Sequence(this)
            .Append(this.ScaleTo(new Vector2(1.26f, 0.85f), 0.25f).SetEase(Ease.OutSine))
            .Call(PlayLevelBtnEffect)
            .Append(this.ScaleTo(1, 0.15f).SetEase(Ease.OutBack))
            .CallAt(0.28f, Init)
            .OnComplete(() => finishAction?.Invoke());
    }

    public void PlayLevelBtnEffect() => Celebration.Play("LevelSparks", this, Vector2.Zero);
}
