import type { Context } from 'hono';
import type { Env } from './protocol';

const PAGE = 20;

/** The page of a list that the caller asks for, and how the server counts them. */
export const pageOf = <Item>(c: Context<Env>, list: Item[], size = PAGE) => {
  const total_pages = Math.max(1, Math.ceil(list.length / size));
  const page = Math.min(Math.max(1, Math.trunc(Number(c.req.query('page'))) || 1), total_pages);
  return { items: list.slice((page - 1) * size, page * size), count: { page, total_pages, total_count: list.length } };
};
