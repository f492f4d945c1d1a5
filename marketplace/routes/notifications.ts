import { Hono } from 'hono';
import type { Answer } from '../../store/actions';
import { ago } from '../server/calendar';
import { pageOf } from '../server/pages';
import { answer, type Env, signedIn } from '../server/protocol';

export const notifications = new Hono<Env>()
  .get('/notifications', (c) => {
    const { notifications: all, clock } = signedIn(c);
    const { items, count } = pageOf(c, all, Number(c.req.query('per_page')) || undefined);
    const shown = items.map(({ at, ...notification }) => ({ ...notification, created_at: ago(at, clock.now()) }));
    for (const notification of all) notification.viewed = true;
    return answer<Answer<'GET_NOTIFICATIONS'>>(c, { notifications: shown, ...count });
  })
  .put('/notifications/:id/read', (c) => {
    const id = Number(c.req.param('id'));
    const notification = signedIn(c).notifications.find((one) => one.id === id);
    if (notification) notification.read = true;
    return answer(c);
  });
