namespace Minigames.Games.lucky_dice.Scripts;

public enum GameStatus { GamePrepared, GameWon, GameLose }
