import type { Reducer } from '@reduxjs/toolkit';
import { abTest } from './abTest';
import { ENDS_ACCOUNT } from './actions';
import { alert, type ToastRow } from './alert';
import { bottomCounter } from './bottomCounter';
import { contact } from './contact';
import { keyboard } from './keyboard';
import { type BusyRow, loading } from './loading';
import { modalManager } from './modalManager';
import { profile, restoreProfile } from './profile';
import { vip } from './vip';

interface Slice {
  // biome-ignore lint/suspicious/noExplicitAny: each slice names its own state and actions
  reducer: Reducer<any, any>;
  /** Belongs to the customer: a sign-out empties it. */
  personal?: boolean;
  /** Stored on the device; says what a new start makes of the stored value. */
  restore?: (stored: never) => unknown;
}

const whole = <State>(stored: State) => stored;

/** Every slice of the store, once. */
export const slicesOf = (rows: Record<string, BusyRow & ToastRow>) =>
  ({
    loading: { reducer: loading(rows) },
    profile: { reducer: profile, personal: true, restore: restoreProfile },
    alert: { reducer: alert(rows) },
    keyboard: { reducer: keyboard },
    modalManager: { reducer: modalManager },
    bottomCounter: { reducer: bottomCounter, personal: true, restore: whole },
    vip: { reducer: vip, personal: true, restore: whole },
    contact: { reducer: contact, personal: true },
    abTest: { reducer: abTest },
  }) satisfies Record<string, Slice>;

type Slices = ReturnType<typeof slicesOf>;
export type State = { [Name in keyof Slices]: ReturnType<Slices[Name]['reducer']> };

type AnyAction = { type: string; stored?: Record<string, unknown> };

const managed =
  (name: string, { reducer, personal, restore }: Slice) =>
  (state: unknown, action: AnyAction) => {
    if (action.type === 'RESTORE' && restore && action.stored?.[name]) return restore(action.stored[name] as never);
    return reducer(personal && ENDS_ACCOUNT.includes(action.type) ? undefined : state, action);
  };

export const reducersOf = (slices: Slices) =>
  Object.fromEntries(Object.entries(slices).map(([name, slice]) => [name, managed(name, slice)])) as {
    [Name in keyof State]: Reducer<State[Name]>;
  };

export const storedNames = (slices: Slices) =>
  Object.entries(slices as Record<string, Slice>).flatMap(([name, { restore }]) => (restore ? [name] : []));
