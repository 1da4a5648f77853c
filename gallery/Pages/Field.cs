namespace Gallery.Pages;

/// <summary>The camp of a new player, to play in. Its progress is saved.</summary>
sealed class Field : PlacePage;
