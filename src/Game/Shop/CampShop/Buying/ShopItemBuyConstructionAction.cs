namespace Qel.Vo.ItemsBuy;

/// <summary>Sells a construction site on which birds build the house. Things that need no building are placed at once.</summary>
public sealed class ShopItemBuyConstructionAction : ShopItemBuyAction
{
    readonly ShopItemBuyActorAction _fallbackAction = new();

    /// <summary>Whether a tile is free. When none is, tells the player.</summary>
    public bool CanBuy
    {
        get
        {
            if (Core.GroundLayer.HasFreeAliveTiles()) return true;
            InfoWidget.Warn("[ui_need_more_space]");
            return false;
        }
    }

    public override void Configurate(IPlaygroundLayersContainer core, CameraBehaviour cameraBehaviour, Cell spawnStartPosition)
    {
        base.Configurate(core, cameraBehaviour, spawnStartPosition);
        _fallbackAction.Configurate(core, cameraBehaviour, spawnStartPosition);
    }

    public override void BuyItem(ShopItemConfig shopItemConfig)
    {
        var building = DropStorage.GetDrop(shopItemConfig.drop_id).StaticDrop;
        if (!ActorConstruction.IsValidBuilding(building))
        {
            _fallbackAction.BuyItem(shopItemConfig);
            return;
        }
        var site = (ConstructionItemData)ActorDataCreator.GenerateStaticItemData(default, IngameActivityHelper.GetConstructionType(GameLevelManager.GetInGameActivity()));
        site.ConstructingBuilding = building;
        if (Core.GroundLayer.GetNearestFreeAliveTile(SpawnStartPosition) is { } tile)
        {
            site.currentPosition = tile.position;
            Show(Core.ActorsLayer.AddItemToGame(site, SpawnCause.Undefined));
        }
        else Show(Core.ActorsLayer.SpawnNewBubbleWithDrop(GetBubblePlace(), site));
        TellSpending(shopItemConfig, building);
    }
}
