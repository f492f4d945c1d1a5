import { deflateRawSync, inflateRawSync } from 'node:zlib';
import type { Paper } from './pdf';

const fileName = (title: string) =>
  title
    .normalize('NFD')
    .replace(/[^\w ]/g, '')
    .trim()
    .replace(/ +/g, '-')
    .toLowerCase();

/** A document's whole content is encoded in its URL: nothing is stored, and there are no ids to guess. */
export const paperUrl = (paper: Paper) =>
  `/documents/${fileName(paper.title)}.pdf?paper=${deflateRawSync(JSON.stringify(paper)).toString('base64url')}`;

export const readPaper = (written: string): Paper =>
  JSON.parse(inflateRawSync(Buffer.from(written, 'base64url')).toString());
