/*
 * Shows a new element in a window, then lets the player try it on the running level. OnInit fills
 * the window from the element's number, and OK or a tap on the backdrop leads to ShowOnBoard. That
 * hides the window, lights up the tiles that FindTrial picks and keeps them in trial, which
 * OnUpdate watches until one of them leaves its place. Finish ends both ways, with a trial or
 * without, and tells the level that the introduction is over.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>Introduces what lies on tiles: first in a picture and words, then on the board, where the player tries it.</summary>
public sealed class ElementUnlockPanel : PopupMenuForm
{
    readonly PopupWindow window;
    readonly Backdrop backdrop;
    readonly Spotlight light;
    readonly Sprite picture;
    readonly Badge tip;
    readonly RichTextLocalize name, text;
    readonly CandyButton ok;
    readonly List<TileItemData> trial = [];
    /// <summary>
    /// An attachment's id or the tile id of the firework; both kinds share the switches below.
    /// </summary>
    int element;

    public ElementUnlockPanel() => Children =
    [
        backdrop = new Backdrop { Clicked = ShowOnBoard },
        window = new PopupWindow(860, 1160, "Element.New", ribbon: Skin.Pink)
        {
            Children =
            [
                new Well(700, 400) { Y = 250 },
                picture = new Sprite("Sign[Glow]", 480, 360) { Y = 262 },
                tip = new Badge("Element.Unlocked", 72, Skin.Blue) { Y = 50 },
                name = new RichTextLocalize("", Skin.Violet.Text, 88) { Y = -55, Size = new(700, 110) },
                text = new RichTextLocalize("", TextLooks.Reading, 48) { Y = -218, Size = new(680, 170), Reading = true },
                ok = new CandyButton(480, 160, Skin.Green, "Common.OK") { Name = "OK", Y = -425, Clicked = ShowOnBoard },
            ],
        },
        light = new Spotlight(),
    ];

    public override bool IsGuide => true;

    protected override Node Body => window;

    static DavoZuzadPanel? Level => GameManager.UI.GetUIForm<DavoZuzadPanel>();

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // The caller must pass a boxed int: null or another type throws here.
        element = (int)userData!;
        // ShowOnBoard switches both off, so a panel that is shown again has to bring them back.
        window.Active = backdrop.Active = true;
        picture.Key = $"ElementGuide[{element}]";
        name.Term = TermOf(element);
        // The explanation's term is the name's term with a suffix: Element.Ice gives
        // Element.IceInfo.
        text.Term = TermOf(element) + "Info";
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Get_ingameprop));
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        // Everything starts at nothing, since the sequence below only says where each scale goes.
        picture.Scale = name.Scale = tip.Scale = ok.Scale = 0;
        Tween.Sequence(picture)
            .Append(picture.ScaleTo(1.1f, 0.15f))
            .Append(picture.ScaleTo(0.95f, 0.15f).SetEase(Ease.InQuad))
            .Append(picture.ScaleTo(1, 0.15f))
            .Insert(0, name.ScaleTo(1.1f, 0.2f)).Insert(0.2f, name.ScaleTo(1, 0.2f))
            .Insert(0, tip.ScaleTo(1, 0.35f).SetEase(Ease.OutBack))
            .Insert(0, ok.ScaleTo(1, 0.35f).SetEase(Ease.OutBack));
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        // The list is empty while the window is up, so nothing ends before ShowOnBoard has filled
        // it. After that, one tile that has lost its place or is destroyed is enough.
        if (trial.Exists(tile => tile.Place == null || tile.IsDestroyed)) Finish();
    }

    public override void OnReset()
    {
        light.Clear();
        trial.Clear();
        picture.KillTweens(complete: true);
        base.OnReset();
    }

    /// <summary>What a level brings may lie covered, or not be there at all: then the words must do.</summary>
    void ShowOnBoard()
    {
        // Without a level or its data the search isn't even run. An empty result fails the list
        // pattern too, so first is sure to exist below.
        if (Level is not { PanelData: not null } level || FindTrial(level.Play.Board) is not [var first, ..] tiles)
        {
            Finish();
            return;
        }
        window.Active = backdrop.Active = false;
        // From here on OnUpdate waits for the player's move.
        trial.AddRange(tiles);
        light.Show(new Guide("Element.Try", level.ViewOf(first)) { Concerned = tiles.Skip(1).Select(level.ViewOf) });
        light.GuideImage.KillTweens(complete: true); // the level has been dark and stays so
    }

    /// <summary>The tile to tap, then those that show the effect.</summary>
    List<TileItemData> FindTrial(PuzzleBoard board)
    {
        // Goes through the tiles from the last to the first, so that where nothing else decides,
        // the later one is chosen.
        var open = board.Tiles.Reverse().Where(tile => !tile.IsDark).ToList();
        // Ice needs a neighbour to tap that is uncovered and carries nothing. The nearest pair
        // wins, so a neighbour at distance 1 beats one at 1.4, and at equal distance the ice on
        // the higher layer goes first; the other undarkened ice around the chosen neighbour is lit
        // as well. Glue gives the tile whose IsLeftGlue is false, then its partner. An open
        // curtain and a firework stand alone. Gold, like any other number, gives an empty list,
        // and the panel ends after its words.
        return element switch
        {
            AttachIds.Ice => (from ice in open
                  where ice.AttachID == AttachIds.Ice
                  from place in ice.Place!.Around
                  where place.Tile is { IsBeCover: false, AttachLogic: null }
                  orderby Vector2.Distance(place.Position, ice.Place!.Position), ice.Layer descending
                  select new List<TileItemData>([
                      place.Tile!,
                      .. place.Around
                          .Select(around => around.Tile)
                          .OfType<TileItemData>()
                          .Where(tile => tile is { AttachID: AttachIds.Ice, IsDark: false }),
                  ])).FirstOrDefault([]),
            AttachIds.Glue => (from tile in open
                  where tile.AttachLogic is AttachLogic_2 { IsLeftGlue: false, Partner: not null }
                  select new List<TileItemData> { tile, ((AttachLogic_2)tile.AttachLogic!).Partner! }).FirstOrDefault([]),
            AttachIds.ClosedCurtain or AttachIds.OpenCurtain =>
                [.. open.Where(tile => tile.AttachLogic is AttachLogic_5_6 { IsOpen: true }).Take(1)],
            DavoZuzadUtil.FireworkTileID => [.. open.Where(tile => tile.TileID == element).Take(1)],
            _ => [],
        };
    }

    void Finish()
    {
        HideSelf();
        Level?.FinishIntroduction();
    }

    /// <summary>
    /// Both curtain states fall through to the last term, as does any number not named here.
    /// </summary>
    static string TermOf(int element) => element switch
    {
        AttachIds.Ice => "Element.Ice",
        AttachIds.Glue => "Element.Glue",
        AttachIds.Gold => "Element.Gold",
        DavoZuzadUtil.FireworkTileID => "Element.Fireworks",
        _ => "Element.Curtain",
    };
}
