import { findFocusedRoute, type InitialState } from '@react-navigation/native';
import { navigate } from '../services/navigation';
import { openNotificationTarget } from '../services/notificationTarget';
import { linking } from './linking';

jest.mock('../services/navigation', () => {
  const navigate = jest.fn();
  return { navigate, openAbove: navigate, push: navigate };
});

const opened = (path: string) => {
  const route = linking.getStateFromPath?.(path, linking.config)?.routes.at(-1);
  const tab = route?.state?.routes.at(-1);
  return [tab?.name ?? route?.name, route?.params];
};

test.each([
  ['redirections/customer_app/2/41', ['MyJobDetails', { jobId: 41 }]],
  ['/redirections/customer_app/3/7?canReply=true', ['Messaging', { discussionId: 7 }]],
  ['redirections/customer_app/4/..%2Fwallet%2Fask_for_refund%3F', ['Home', undefined]],
  ['redirections/customer_app/25/1e3', ['Home', undefined]],
  ['redirections/customer_app/2/%E0%A4%A', ['Home', undefined]],
  ['redirections/customer_app/8', ['Menu', undefined]],
  ['redirections/customer_app/6', ['Home', undefined]],
  ['cesu', ['MyCesu', undefined]],
  ['kavoro-direct', ['KavoroDirectInformation', undefined]],
  ['kavoro-direct/a/b', ['KavoroDirectInformation', undefined]],
  ['anything/else', ['Home', undefined]],
])('the link %s opens %j', (path, target) => {
  expect(opened(path)).toEqual(target);
});

test.each([
  ['/kavoro-direct/a/b', '/kavoro-direct'],
  ['/redirections/customer_app/2/abc', '/home'],
])('the link %s leaves %s in the address bar', (link, address) => {
  expect(findFocusedRoute(linking.getStateFromPath!(link, linking.config)!)?.path).toBe(address);
});

test('a link opens its screen above the tabs; no link leaves the first screen to the app', () => {
  expect(linking.getStateFromPath?.('cesu', linking.config)?.routes.map(({ name }) => name)).toEqual([
    'Main',
    'MyCesu',
  ]);
  expect(linking.getStateFromPath?.('/', linking.config)).toBeUndefined();
});

test('the address bar holds no parameter that a link doesn’t name', () => {
  const pathOf = (name: string, params: object) => linking.getPathFromState?.({ routes: [{ name, params }] });
  expect(pathOf('Loading', { token: 'secret' })).toBe('/');
  expect(pathOf('MyJobDetails', { jobId: 41, withTransitionAnimation: true })).toBe('/redirections/customer_app/2/41');
});

test('screens without a link have addresses that differ, and each opens the app at its start', () => {
  const stack = (...routes: InitialState['routes']) => ({ type: 'stack', routes });
  const main = { name: 'Main', state: { type: 'tab', index: 0, routes: [{ name: 'Home' }, { name: 'Menu' }] } };
  const flow = { name: 'JobSurveyNavigator', state: stack({ name: 'JobSurveyStart' }, { name: 'JobSurveyFlow' }) };
  const states = [
    stack(main),
    stack(main, { name: 'MyAccount' }),
    stack(main, flow),
    stack(main, flow, { name: 'WebView' }),
  ];
  const paths = states.map((state) => linking.getPathFromState!(state));
  expect(paths).toEqual(['/', '/?depth=2', '/?depth=3', '/?depth=4']);
  expect(linking.getStateFromPath?.('/?depth=3', linking.config)).toBeUndefined();
});

test.each([
  [{ redirection: 'discussion', redirection_id: 7 }, ['Messaging', { discussionId: 7, canReply: true }]],
  [{ redirection: 'profile' }, ['Menu', {}]],
  [{ redirection: 'ticket', redirection_id: '9' }, ['TicketChat', { id: 9 }]],
  [{ redirection: 'job', redirection_id: '../wallet' }, ['Home']],
  [{ redirection: 'job' }, ['Home']],
  [{ redirection: 'relations' }, ['KavoroDirectListRelation', {}]],
  [
    { redirection: 'webview', redirection_id: 'https://kavoro.test/a', redirection_title: 'Aide' },
    ['WebView', { url: 'https://kavoro.test/a', headerTitle: 'Aide' }],
  ],
  [{ redirection: 'webview', redirection_id: 'javascript:alert(1)' }, undefined],
  [{ redirection: 'constructor' }, undefined],
  [{}, undefined],
])('the notification %j opens %j', (notification, target) => {
  jest.mocked(navigate).mockClear();
  openNotificationTarget(notification);
  expect(jest.mocked(navigate).mock.calls[0]).toEqual(target);
});
