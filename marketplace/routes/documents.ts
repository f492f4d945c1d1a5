import { Hono } from 'hono';
import { readPaper } from '../files/documents';
import { pdf } from '../files/pdf';
import type { Env } from '../server/protocol';

/** Opened by viewers that know neither the app's headers nor its customer. */
export const documents = new Hono<Env>()
  .get('/documents/uploads/:id/document.pdf', async (c) => {
    const file = c.var.database.uploads.get(c.req.param('id'));
    return file ? c.body(await file.arrayBuffer(), 200, { 'Content-Type': file.type }) : c.notFound();
  })
  .get('/documents/:name{[\\w-]+\\.pdf}', (c) => {
    try {
      return c.body(pdf(readPaper(c.req.query('paper') ?? '')), 200, { 'Content-Type': 'application/pdf' });
    } catch {
      return c.notFound();
    }
  });
