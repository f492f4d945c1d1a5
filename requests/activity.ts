import { get } from './Api';
import type { Rows } from './row';

export const activity: Rows<'GET_HOME_DATA'> = {
  GET_HOME_DATA: { silent: true, send: () => get('/home') },
};
