import type { HomeRequests } from '../store/actions/home';
import { get } from './Api';
import type { Rows } from './row';

export const home: Rows<keyof HomeRequests> = {
  GET_HOME_DATA: { silent: true, send: () => get('/home') },
};
