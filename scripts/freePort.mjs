import { createServer } from 'node:net';

/** The first port from here on that nobody listens on; from 0 on, any. */
export const freePort = (port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.on('error', () => resolve(freePort(port + 1)));
    server.listen(port, () => {
      const free = server.address().port;
      server.close(() => resolve(free));
    });
  });
