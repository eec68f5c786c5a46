/*
 * Gets the map's two forms ready and then hands over to ProcedureMap. OnEnter creates the world
 * first and the top panel after it, through callbacks that end by setting isReady; OnUpate waits
 * for that flag and calls ShowMap once. Failures take the same path as successes, so a form that
 * can't be made doesn't hold the player here. Downloads for later are started alongside and not
 * waited for.
 */
using Velmora.Game.Map;

namespace Velmora.Game.Frame;

/// <summary>Brings up the map, after the start and after every level.</summary>
public sealed class ProcedureMapPreload : ProcedureBase
{
    const string World = "MapDecorationBGPanel";
    const int FirstLevelToFetchAhead = 21;

    bool isReady;

    public override void OnEnter()
    {
        GameManager.Scene.SetSceneType(SceneType.Map);
        GameManager.Process.UnregisterAll();
        GameManager.Ads.RequestAds();
        GameManager.Task.OnInit();
        // Must come before CreateForms, whose callbacks set it to true.
        isReady = false;
        CreateForms();
        FetchInBackground();
    }

    public override void OnUpate(float elapseSeconds, float realElapseSeconds)
    {
        if (!isReady) return;
        // ShowMap must not run again while the top panel's callback, which changes the state, is
        // still to come.
        isReady = false;
        ShowMap();
    }

    /// <summary>Whatever becomes of a form, the map is reached.</summary>
    void CreateForms()
    {
        var ui = GameManager.UI;
        // A world kept from an earlier visit isn't prepared again.
        if (ui.HasUIForm(World)) CreateHud();
        else ui.CreateUIForm(World, Prepare, CreateHud);

        void Prepare(UIForm world)
        {
            try
            {
                world.OnInit(world.UIGroup, CreateHud);
            }
            catch (Exception e)
            {
                Log.Error("The map's world can't be prepared", e);
                CreateHud();
            }
        }

        void CreateHud() => ui.CreateUIForm(nameof(MapTopPanelManager), form =>
        {
            // Stays out of sight until ShowMap shows it properly.
            form.Active = false;
            isReady = true;
        }, () => isReady = true);
    }

    static void ShowMap()
    {
        var ui = GameManager.UI;
        ui.HideAllUIForm([World, nameof(MapTopPanelManager), ProcedureGame.Background]);
        if (ui.GetUIForm(World) is { } world) world.Active = true;
        else ui.ShowUIForm(World);
        ui.ShowUIForm(nameof(MapTopPanelManager), _ => ChangeState<ProcedureMap>(), ChangeState<ProcedureMap>);
        // ready for the next level, but not to be seen here
        ui.ShowUIForm(ProcedureGame.Background, form => form.OnHide());
    }

    /// <summary>What the player will come to soon.</summary>
    static void FetchInBackground()
    {
        Kitchen.KitchenFeature.FetchAhead();
        // Level 20 stops here, level 21 goes on; the kitchen's content is fetched at any level.
        if (GameManager.PlayerData.NowLevel < FirstLevelToFetchAhead) return;
        var download = GameManager.Download;
        download.DownloadAreaByBackGround();
        download.DownloadDecorationAreaThumbnailByBackGround();
        download.AddMissing(Dig.HiddenTempleManager.AssetName);
        // An ID of 0 or below means no card set to fetch; an ID of 7 asks for CardSetMainMenu7.
        if (CardModel.Instance.CardActivityID > 0) download.AddMissing($"CardSetMainMenu{CardModel.Instance.CardActivityID}");
        download.AddMissing("GlacierQuestStartMenu");
    }
}
