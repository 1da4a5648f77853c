namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class AnimalBehaviourParams
{
    public int Level_ID;
    public GlobalEnums.BehaviourSequence Sequence;
    public GlobalEnums.BehaviourType Behaviour;
    public GlobalEnums.BehaviourParam Param;
    public float Value;
}
