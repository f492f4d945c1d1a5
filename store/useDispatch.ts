import { useDispatch as nativeUseDispatch } from 'react-redux';
import type { Action } from './actions';

/** Takes this app's own actions only. */
export const useDispatch = nativeUseDispatch as () => (action: Action) => void;
