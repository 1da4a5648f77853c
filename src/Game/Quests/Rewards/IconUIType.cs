namespace Qel.Vo;

public enum IconUIType
{
    animal_manager,
    mini_game,
    play_level,
    shop_manager,
    auto_merge,
}
