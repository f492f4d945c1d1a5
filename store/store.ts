import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { rows } from '../requests/rows';
import { workers } from '../requests/workers';
import { persist } from './persist';
import { reducersOf, slicesOf, storedNames } from './slices';

const slices = slicesOf(rows);

export const store = configureStore({
  reducer: combineReducers(reducersOf(slices)),
  // Actions carry callbacks, so they aren't serialisable; that is harmless, as they are never stored.
  middleware: (standard) => standard({ serializableCheck: false }).concat(workers(rows)),
});

export const persistor = persist(store, storedNames(slices));
