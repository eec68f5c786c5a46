/*
 * Shows a short text on a plate that pops up, rises and hides itself. The extension methods ask
 * for the form through ShowUIForm and call SetHintText in its callback. That fills in the text,
 * fits the plate to it and starts the tweens on body, and their sequence ends the hint by calling
 * HideSelf.
 */
namespace Velmora.Game.UI;

/// <summary>A short hint that rises, is read, and fades. A new one takes its place.</summary>
public sealed class WeakHintMenu : UIForm
{
    const float Pop = 0.15f, Rise = 1.2f;

    readonly RichTextLocalize text;
    readonly Plaque plate;
    readonly Node body;

    public WeakHintMenu()
    {
        UIType = UIFormType.EditorUI;
        BlocksTaps = false;
        Children =
        [
            body = new Node
            {
                Size = new(900, 120),
                Children =
                [
                    plate = new Plaque(900, 120) { Radius = 50 },
                    text = new RichTextLocalize("", Skin.Violet.Text, 46) { Size = new(820, 96) },
                ],
            },
        ];
    }

    /// <summary>At the height of a place on the canvas, always in the middle.</summary>
    public void SetHintText(string term, Vector2 place, params string[] args)
    {
        for (var i = 0; i < args.Length; i++)
            text.SetParameterValue(i.ToString(System.Globalization.CultureInfo.InvariantCulture), args[i], localize: false);
        text.Term = term;
        // The text's width plus 110, kept within 320 and 980: 100 gives 320, 400 gives 510. The
        // term and its parameters decide the width, so they are set first.
        plate.Width = Math.Clamp(text.PreferredSize.X + 110, 320, 980);
        // The sequence of an earlier hint would go on moving the body and hide the new text too
        // soon.
        body.KillTweens();
        body.CanvasPosition = place with { X = 0 };
        (body.Alpha, body.Scale) = (1, 0);
        // Full size is passed at 0.15 s and settled at 0.3 s, and the fade starts at 1.05 s. The
        // rise runs from 0.15 s to 1.35 s, when HideSelf is called. Its goal is worked out from
        // body.Y here, so the body must be in place already.
        Tween.Sequence(body)
            .Append(body.ScaleTo(1.1f, Pop))
            .Append(body.ScaleTo(1, Pop)).Join(body.MoveYTo(body.Y + 80, Rise))
            .Insert(Pop + 0.9f, body.FadeTo(0, 0.5f))
            .CallAt(Pop + Rise, HideSelf);
    }

    /// <summary>
    /// Lasts until the next OnInit, which turns the plate on again.
    /// </summary>
    public void DisableBg() => plate.Active = false;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        plate.Active = true;
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        body.KillTweens();
        base.OnReset();
    }
}

/// <summary>Hints that any feature can show.</summary>
public static class UIExtension
{
    extension(GameUIComponent ui)
    {
        /// <summary>In the lower part of the screen.</summary>
        public void ShowWeakHint(string content, params string[] args) =>
            ui.ShowWeakHint(content, new Vector2(0, -Stage.Current.Root.Height * 0.35f), args);

        public void ShowWeakHint(string content, Vector2 canvasPlace, params string[] args) =>
            ui.ShowUIForm(nameof(WeakHintMenu), form => ((WeakHintMenu)form).SetHintText(content, canvasPlace, args));

        public void ShowWeakHint(string content, bool disableBG, params string[] args) => ui.ShowUIForm(nameof(WeakHintMenu), form =>
        {
            var hint = (WeakHintMenu)form;
            hint.SetHintText(content, new Vector2(0, -Stage.Current.Root.Height * 0.35f), args);
            if (disableBG) hint.DisableBg();
        });
    }
}
