/*
 * Gathers the cells of one closed zone, covers each with a cloud and decides when its sign is
 * shown. Configurate comes first, then AddCloudTile for each cell, then GenerateGroup, which needs
 * at least one cell. After that UpdateUnlockStatus passes the answer of NeedShowUnlockButton to
 * the sign and, for a bought zone, to the sale mark. A click ends in OnClick, which either opens
 * the zone or lets its clouds bounce.
 */
namespace Qel.Vo;

/// <summary>A zone that was closed when the player entered the place, with its clouds and its sign.</summary>
public sealed partial class CloudTilesGroup : Component
{
    readonly List<TileDataBase> _cloudsTiles = [];
    readonly List<CloudSceneObject> _cloudsObjects = [];
    /// <summary>
    /// Cells of other zones that touch this one, collected by GenerateGroup and read by
    /// IsTileGroupClose. A set, because one cell can border several cells of the zone.
    /// </summary>
    readonly HashSet<TileDataBase> _closestTiles = [];
    IPlaygroundLayersContainer _core = null!;
    ICellConverter _cellConverter = null!;
    TileDataBase? _groupLeaderTile;
    CampMarkForSale? _markForSale;

    public CampCloudsModule CampCloudsModule { get; private set; } = null!;
    public IReadOnlyList<TileDataBase> CloudsTiles => _cloudsTiles;
    public IReadOnlyList<CloudSceneObject> CloudsObjects => _cloudsObjects;

    /// <summary>The cell of the zone that is nearest to its middle.</summary>
    public Cell MidPos { get; private set; }
    public UnlockAreaContainer? UnlockAreaContainer { get; private set; }

    /// <summary>True for zones that are bought, not earned.</summary>
    public bool IsPrimeGroup { get; private set; }

    /// <summary>
    /// Read from the first cell, so it throws until AddCloudTile was called.
    /// </summary>
    public int GroupId => _cloudsTiles[0].TileGroup;
    public Vector3 GroupCenterPosition => _cellConverter.CellToWorld(MidPos);
    public bool IsGroupUnlocked => PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(GroupId);

    public void Configurate(CampCloudsModule module, IPlaygroundLayersContainer core, ICellConverter cellConverter) =>
        (CampCloudsModule, _core, _cellConverter) = (module, core, cellConverter);

    public void AddCloudTile(TileDataBase tile)
    {
        _cloudsTiles.Add(tile);
        // If several cells are marked as leader, the last one added counts.
        if (tile.TileGroupLeader) _groupLeaderTile = tile;
    }

    /// <summary>Creates the clouds and the sign of the zone.</summary>
    public void GenerateGroup(CampMarkForSale? markForSale)
    {
        var row = ZonesConfigStorage.Instance.GetZone(GroupId);
        // Must be set before the clouds are made, because InstantiateCloud hands it to the look of
        // each cloud.
        IsPrimeGroup = row is { Is_Prime: true };
        // The root goes to the mean of the cells before any cloud exists, since InstantiateCloud
        // subtracts its position. Cells at x 2 and 4 put the root at 3 and the clouds at -1 and 1,
        // so a bounce scales them around the middle of the zone.
        _cloudsRoot.Position = _cloudsTiles.Aggregate(Vector3.Zero, (sum, tile) => sum + _cellConverter.CellToWorld(tile.position)) / _cloudsTiles.Count;
        foreach (var tile in _cloudsTiles)
        {
            foreach (var neighbour in GameLevelManager.CurrentMapData!.GetNeighboursOf(tile.position)) if (neighbour.TileGroup != GroupId) _closestTiles.Add(neighbour);
            tile.Locker.AddLock(new TileGameplayLock());
            var cloud = InstantiateCloud(tile.position);
            _cloudsObjects.Add(cloud);
            // Runs after the cloud got its place under the root, because it registers the cloud
            // for culling and the culling rectangle is built from the world position.
            cloud.Configurate(tile.position, _core);
        }
        MidPos = FindMiddle();

        // The clouds and locks are made by now, so a zone without a row stays covered but gets no
        // sign.
        if (row == null)
        {
            Log.Error($"Zone {GroupId} lies under clouds and has no row in the table of zones, so it stays closed");
            return;
        }
        // The sign stands on the leader cell, or on MidPos if there is none, so MidPos has to be
        // found first.
        UnlockAreaContainer = ZoneStorage.Instance.CreateUnlockAreaContainer(Object, this, _cellConverter.CellToWorld(_groupLeaderTile?.position ?? MidPos));
        if (!IsPrimeGroup || markForSale == null) return;
        _markForSale = markForSale;
        _markForSale.Configurate(OnClick);
    }

    /// <summary>Whether the sign with the conditions is shown now.</summary>
    public bool NeedShowUnlockButton()
    {
        // A bought zone only needs an active offer. During an activity, an opened related zone is
        // enough. Otherwise two things must hold together: the condition is met or its things are
        // being collected, and the zone is forced available or touches open land.
        if (IsGroupUnlocked || ZonesConfigStorage.Instance.GetZone(GroupId) == null) return false;
        if (IsPrimeGroup) return GetDropUnlock() != null;
        if (GameLevelManager.IsInGameActivity() && ZoneUnlockUtility.IsRelatedZoneOpened(GroupId)) return true;
        return (ZoneUnlockUtility.IsZoneConditionComplete(GroupId) || IsCollecting()) && (ZoneUnlockUtility.IsForceAvailable(GroupId) || IsTileGroupClose());
    }

    // Things from trips are handed in long before the zone can open, so its sign is shown early to make them visible.
    bool IsCollecting() => UnlockAreaContainer is { TargetActor: not default(ActorStaticType) and var wanted }
        && PlayerProfile.Instance.IngameActivityModel.GetIngameActivityInfo(ZoneAutoclaimRewardModule.GetIngameActivityByTotem(wanted)) != null;

    public void UpdateUnlockStatus()
    {
        var isShown = NeedShowUnlockButton();
        UnlockAreaContainer?.UpdateValues();
        UnlockAreaContainer?.UpdateVisualState(isShown);
        if (IsPrimeGroup && _markForSale.IsAlive()) _markForSale.UpdateMark(isShown);
    }

    /// <summary>The active offer that opens this zone.</summary>
    public OfferShopItem? GetDropUnlock() => PlayerProfile.Instance.ShopModel.ActiveOffers.Find(offer => offer.Config is { } row && (IsForThisZone(row) || GivesThisZone(row)));

    /// <summary>Whether the zone touches open land.</summary>
    public bool IsTileGroupClose()
    {
        foreach (var tile in _closestTiles) if (tile is { IsBackground: false, IsNotPlayable: false, IsUnderClouds: false }) return true;
        return false;
    }

    public void OnClick()
    {
        // A click counts only while the sign exists and is visible.
        if (UnlockAreaContainer is not { IsVisible: true } sign) return;
        if (sign.IsAbleToUnlock)
        {
            sign.OnOpenClick();
            return;
        }
        sign.PlayPulseAnimation();
        _cloudsBounce.StartAnimation();
    }

    public void ApplyTransition<T>() where T : ICloudGroupTransition, new() => new T().TransitToState(this);

    /// <summary>Shows butterflies when half of the clouds are gone. Windows for new goals and levels wait until all are.</summary>
    internal void CelebrateOpening()
    {
        // The time in which the clouds leave one after another, one Step each. Both halves of it
        // are waited for, one before and one after the effect, so the windows are held back for
        // Billow, the whole parting, one swell and one flight.
        var parting = _cloudsObjects.Count * CloudAnimationUnlocking.Step;
        UIManager.Instance.UiFilter.HoldBack(new(this), typeof(QuestGettingWindow), typeof(LevelUpScreen))
            .Wait(CloudAnimationUnlocking.Billow + parting / 2)
            .Call(() => VFXStorage.InstantiateVFX(VFXStorage.Instance.ZoneOpened, GroupCenterPosition))
            .Wait(parting / 2 + CloudSceneObject.SwellSeconds + CloudAnimationUnlocking.Flight);
    }

    CloudSceneObject InstantiateCloud(Cell cell)
    {
        var cloud = new CloudSceneObject(new(cell, GameLevelManager.GetInGameActivity(), IsPrimeGroup, IsInFront(cell)));
        cloud.Object.Position = _cellConverter.CellToWorld(cell) - _cloudsRoot.Position;
        _cloudsRoot.Add(cloud);
        _cloudsBounce.AddRenderer(cloud.CloudRenderer);
        // The mist is created on demand, later than this, so it joins the bounce through the
        // event. Without that it would keep its full alpha while the cloud turns transparent.
        cloud.MistMade += _cloudsBounce.AddRenderer;
        _cloudsBounce.Moving += cloud.Float;
        return cloud;
    }

    /// <summary>
    /// True when neither the left nor the bottom neighbour is under clouds. A cell that is missing
    /// from the map counts as not closed.
    /// </summary>
    static bool IsInFront(Cell cell) => !IsClosed(cell + Directions.Left) && !IsClosed(cell + Directions.Bot);

    static bool IsClosed(Cell cell) => GameLevelManager.CurrentMapData!.PositionsToTiles!.TryGetValue(cell, out var tile) && tile.IsUnderClouds;

    Cell FindMiddle()
    {
        // The mean uses whole-number division and may fall on a cell outside the zone, so the
        // nearest real cell is searched. Cells at x 0 and 2 give the mean 1 and are equally far
        // from it; reversing the list makes MinBy return the one added last, at 2.
        var sum = _cloudsTiles.Aggregate(default(Cell), (sum, tile) => sum + tile.position);
        var mean = new Cell(sum.X / _cloudsTiles.Count, sum.Y / _cloudsTiles.Count, sum.Z / _cloudsTiles.Count);
        // Of several cells at the same distance, the last one is taken.
        return _cloudsTiles.AsEnumerable().Reverse().MinBy(tile => SquareLength(tile.position - mean))!.position;

        static int SquareLength(Cell way) => way.X * way.X + way.Y * way.Y + way.Z * way.Z;
    }

    bool IsForThisZone(ShopItemConfig row) => row.Params.GetParam("prime_zone_id") is { } zone && zone.IntValue == GroupId;

    /// <summary>
    /// Follows the offer to its drop, the drop to its user bonus, and compares the parameter of a
    /// bonus of type 0 with this zone. A drop_id of 0 or a missing row on the way means no.
    /// </summary>
    bool GivesThisZone(ShopItemConfig row) =>
        row.drop_id != 0 && DropConfigStorage.Instance.GetDrop(row.drop_id) is { Event_type: GlobalEnums.EventType.user_bonus } drop
        && UserBonusConfigStorage.Instance.GetBonus(drop.Object_id) is { BonusType: 0 } bonus && bonus.Param == GroupId;
}
