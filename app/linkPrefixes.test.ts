import { linkPrefixes } from '../app.config';
import { linkPath, routes, tabs } from '../services/routes';

test('Android hands the app every link that a route has', () => {
  const paths = [...Object.values(routes), ...Object.values(tabs)].flatMap((route) => linkPath(route) ?? []);
  expect(paths.filter((path) => !linkPrefixes.some((prefix) => `/${path}`.startsWith(prefix)))).toEqual([]);
});
