import type { DiscussionRequests } from '../store/actions/discussions';
import { pageAfter } from '../store/pages';
import { get, post } from './Api';
import type { Rows } from './row';

export const discussions: Rows<keyof DiscussionRequests> = {
  GET_DISCUSSIONS: { silent: true, send: () => get('/discussions') },
  GET_MORE_DISCUSSIONS: {
    send: (_, { state }) => get('/discussions', { page: pageAfter(state().discussions.terminated.page) }),
  },
  GET_MESSAGES: { send: ({ jobId }) => get(`/discussions/${jobId}`) },
  CREATE_MESSAGE: {
    every: true,
    before: ({ jobId, message }, { put }) => put({ type: 'ADD_MESSAGES', jobId, message }),
    send: ({ jobId, message: { body, timestamp } }) =>
      post(`/discussions/${jobId}/create_message`, { body, created_at: timestamp }),
    echo: ({ jobId, message: { timestamp, tmpMessageId } }) => ({ jobId, timestamp, tmpMessageId }),
  },
};
