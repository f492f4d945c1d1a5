import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Store } from '@reduxjs/toolkit';

const KEY = 'root';
const WRITE_DELAY = 50;

const readStored = async () => {
  try {
    return JSON.parse((await AsyncStorage.getItem(KEY)) ?? '{}');
  } catch {
    return {};
  }
};

/** Puts the stored slices back once, then rewrites the record in the background whenever one of them changes. */
export const persist = <State extends object>(
  store: Store<State>,
  names: string[],
  mayStore: (state: State) => boolean,
) => {
  const pick = () => names.map((name) => store.getState()[name as keyof State]);
  let last = pick();
  let waiting = false;

  const write = () => {
    waiting = false;
    if (!mayStore(store.getState())) return;
    const text = JSON.stringify(Object.fromEntries(names.map((name, i) => [name, last[i]])));
    AsyncStorage.setItem(KEY, text).catch(() => {});
  };

  const restored = readStored().then((stored) => {
    store.dispatch({ type: 'RESTORE', stored });
    last = pick();
    store.subscribe(() => {
      const now = pick();
      const changed = now.some((slice, i) => slice !== last[i]);
      last = now;
      if (!changed || waiting) return;
      waiting = true;
      setTimeout(write, WRITE_DELAY);
    });
  });
  return { restored, forget: () => AsyncStorage.removeItem(KEY) };
};
