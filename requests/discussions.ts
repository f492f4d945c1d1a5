import type { Discussion, DiscussionRequests } from '../store/actions/discussions';
import { copyOf, isOutgoing, newestId } from '../store/messages';
import { pageAfter } from '../store/pages';
import { get, mustHave, post } from './Api';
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
    send: async ({ jobId, message }, { state, put }) => {
      const stored = () => state().discussions.discussions[jobId]?.messages ?? [];
      const load = () => get<Discussion>(`/discussions/${jobId}`);
      const unsent = stored()
        .filter(isOutgoing)
        .find(({ tmpMessageId }) => tmpMessageId === message.tmpMessageId);

      if (unsent && unsent.writtenAfter === undefined) {
        // Written before the conversation had loaded: without the newest id, its copy could not be recognised.
        const { messages } = (await load()).data.data;
        put({ type: 'ADD_MESSAGES', jobId, message: { ...message, writtenAfter: newestId({ messages }) } });
      } else if (message.error) {
        // A retry: the first try may have arrived with only its answer lost, and must not be sent twice.
        const { status, data } = await load();
        const copy = copyOf(message, data.data.messages ?? [], stored());
        if (copy) return { status, data: { data: { message: copy } } };
      }
      const fields = { body: message.body, created_at: message.timestamp };
      return mustHave('message', post(`/discussions/${jobId}/create_message`, fields));
    },
    echo: ({ jobId, message: { timestamp, tmpMessageId } }) => ({ jobId, timestamp, tmpMessageId }),
  },
};
