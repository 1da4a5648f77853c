namespace Gallery.Pages;

/// <summary>The camp as it is played, for a new player. What was done there stays.</summary>
sealed class Field : PlacePage;
