/*
 * Lists the possible answers; FAILURE is the default value, from which a new behaviour can start.
 */
namespace Qel.Vo.AI;

public enum NodeStates { FAILURE, SUCCESS, RUNNING }
