import { navigate } from '../services/navigation';
import { EVENTS, logEvent } from '../services/reports/analytics';
import type { JobRequests } from '../store/actions/jobs';
import { pageAfter } from '../store/pages';
import { del, get, mustHave, mustLieAhead, post, put } from './Api';
import type { Rows } from './row';

const JOBS_A_PAGE = 5;

export const jobs: Rows<keyof JobRequests> = {
  POST_NEW_JOB: {
    toast: { error: true },
    before: ({ params }) => mustLieAhead(params.date, params.start_hour),
    send: ({ params }) => post('/jobs', params),
    succeeded: (_, { params }) => {
      if (params.description) void logEvent(EVENTS.haveJobDescription);
    },
    goBack: 'onError',
  },
  GET_JOBS: { silent: true, send: () => get('/jobs', { per_page: JOBS_A_PAGE }) },
  GET_MORE_JOBS: {
    send: (_, { state }) => get('/jobs', { page: pageAfter(state().jobs.done.page), per_page: JOBS_A_PAGE }),
  },
  GET_JOB_DETAILS: {
    send: ({ jobId, sort = 'recommended' }) => get(`/jobs/${jobId}`, { sort }),
    echo: ({ jobId, sort }) => ({ jobId, sort }),
  },
  FILTER_OFFERS: {
    busy: false,
    send: ({ jobId, sort }) => get(`/jobs/${jobId}/pending_offers`, { sort }),
    echo: ({ jobId, sort }) => ({ jobId, sort }),
  },
  PUBLISH_PRIVATE_JOB: {
    toast: { error: true, success: 'alert.publishPrivateJob' },
    send: ({ jobId }) => put(`/jobs/${jobId}/publish`),
    echo: ({ jobId }) => ({ jobId }),
  },
  GET_COMMENTS: {
    toast: { error: true },
    send: ({ jobId }) => get(`/jobs/${jobId}/comments`),
    echo: ({ jobId }) => ({ jobId }),
  },
  GET_MORE_COMMENTS: {
    send: ({ jobId }, { state }) =>
      get(`/jobs/${jobId}/comments`, { page: pageAfter(state().jobs.comments[jobId]?.page) }),
    echo: ({ jobId }) => ({ jobId }),
  },
  POST_COMMENT: {
    busy: false,
    every: true,
    toast: { error: true },
    send: ({ jobId, comment }) => mustHave('user', post(`/jobs/${jobId}/create_comment`, { body: comment })),
    echo: ({ jobId }) => ({ jobId }),
    reply: () => undefined,
  },
  ADD_JOB_PHOTO: {
    toast: { error: true, success: 'alert.addJobPhoto' },
    send: ({ jobId, photos }) => post(`/jobs/${jobId}/add_photos`, { photos }),
    echo: ({ jobId }) => ({ jobId }),
  },
  EDIT_DATE_AND_HOUR: {
    toast: { error: true, success: 'alert.editDateAndHour' },
    before: ({ date, startHour }) => mustLieAhead(date, startHour),
    send: ({ jobId, date, startHour, end_date }) =>
      put(`/jobs/${jobId}/update_datetime`, { date, start_hour: startHour, end_date }),
    echo: ({ jobId }) => ({ jobId }),
    goBack: true,
  },
  CLOSE_JOB: {
    toast: { error: true },
    send: ({ jobId, reason, comment }) => put(`/jobs/${jobId}/close`, { close_reason: reason, close_comment: comment }),
    echo: ({ jobId }) => ({ jobId }),
    after: (_, { jobId }) => {
      navigate('Jobs');
      navigate('MyJobDetails', { jobId });
    },
  },
  CHANGE_DATE_AND_HOUR_FLOW: {
    toast: { error: true, success: 'alert.editTimeAndDate' },
    before: ({ newDate, newHour }) => mustLieAhead(newDate, newHour),
    send: ({ jobId, newDate, newHour, description }) =>
      post(`/jobs/${jobId}/date_time_change_requests`, { date: newDate, start_hour: newHour, comment: description }),
    after: ({ id }, { discussionId }) => {
      if (!discussionId) navigate('Messages');
      navigate('Messaging', { discussionId: id, canReply: true });
    },
  },
  CANCEL_CHANGE_DATE_REQUEST: {
    toast: { error: true },
    send: ({ jobId }) => del(`/date_time_change_requests/${jobId}`),
  },
  REPORT_COMMENT: {
    busy: false,
    toast: { error: true, success: 'alert.reportComment' },
    send: ({ commentId, reason }) => put(`/comments/${commentId}/report`, { reason }),
  },
};
