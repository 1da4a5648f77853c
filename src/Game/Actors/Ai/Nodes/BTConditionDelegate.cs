/*
 * Answers with a state rather than a bool, so a condition can also return RUNNING.
 */
namespace Qel.Vo.AI;

public delegate NodeStates BTConditionDelegate();
