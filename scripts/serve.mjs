import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const types = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};
const packed = /\.(css|html|js|json|svg|ttf|wasm)$/;

/** Serves a built browser app as a host would: compressed, hashed files cached for good, every other path the page. */
export const serve = (folder, port) => {
  const answers = new Map();
  const answer = async (path) => {
    const file = extname(path) ? path : '/index.html';
    const body = await readFile(join(folder, file));
    const headers = {
      'Content-Type': types[extname(file)] ?? 'application/octet-stream',
      'Cache-Control': /[.-][0-9a-f]{32}\./.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    };
    return packed.test(file)
      ? { headers: { ...headers, 'Content-Encoding': 'gzip' }, body: gzipSync(body) }
      : { headers, body };
  };
  const server = createServer(async ({ url }, response) => {
    try {
      const path = normalize(decodeURIComponent(new URL(url, 'http://localhost').pathname));
      if (!answers.has(path)) answers.set(path, answer(path));
      const { headers, body } = await answers.get(path);
      response.writeHead(200, headers).end(body);
    } catch {
      response.writeHead(404).end();
    }
  });
  return new Promise((resolve) => {
    server.listen(port, () => resolve(server));
  });
};
