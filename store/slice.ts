import type { ActionOf, ActionType, PayloadOf } from './actions';
import { withLists } from './lists';

/** A handler returns the fields that its action changes, or nothing to leave the state as it is. */
type Handlers<State> = {
  [T in ActionType]?: (state: State, payload: PayloadOf<T>, action: ActionOf<T>) => Partial<State> | undefined;
};
type AnyHandler<State> = (state: State, payload: unknown, action: unknown) => Partial<State> | undefined;

export const slice =
  <State extends object>(initial: State, handlers: Handlers<State>) =>
  (state: State | undefined = initial, action: { type: string; result?: { data?: { data?: unknown } } }): State => {
    const handle = Object.hasOwn(handlers, action.type) && (handlers as Record<string, AnyHandler<State>>)[action.type];
    const changes = handle ? handle(state, withLists(action.type, action.result?.data?.data), action) : undefined;
    return changes ? { ...state, ...changes } : state;
  };
