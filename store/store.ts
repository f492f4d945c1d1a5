import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Middleware,
  type UnknownAction,
} from 'redux';
import { type ThunkDispatch, thunk } from 'redux-thunk';
import { rows } from '../requests/rows';
import { workers } from '../requests/workers';
import { persist } from './persist';
import { reducersOf, slicesOf, storedNames } from './slices';

const slices = slicesOf(rows);

/**
 * Refuses a state that was changed in place. Only in development, so the built app carries no Redux Toolkit. On a busy
 * machine the check often takes longer than the 32 ms after which it warns that the state is too large.
 */
const checks: Middleware[] = __DEV__
  ? [require('@reduxjs/toolkit').createImmutableStateInvariantMiddleware({ warnAfter: 1000 })]
  : [];

export const store = createStore(
  combineReducers(reducersOf(slices)),
  undefined,
  applyMiddleware<ThunkDispatch<unknown, undefined, UnknownAction>>(...checks, thunk, workers(rows)),
);

/** What staff sees in a customer's place is never stored: the next start, or another tab, would show it. */
export const persistor = persist(store, storedNames(slices), ({ profile }) => !profile.velt);
