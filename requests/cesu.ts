import { navigate } from '../services/navigation';
import type { CesuRequests } from '../store/actions/cesu';
import { get, post } from './Api';
import type { Rows } from './row';

export const cesu: Rows<keyof CesuRequests> = {
  CREATE_CESU: {
    payment: true,
    send: ({ cesus }) => post('/cesu_checks', { cesu_codes: cesus }),
    after: () => navigate('AddCESUSuccess'),
  },
  GET_CESU_DATA: { send: () => get('/cesu_checks') },
};
