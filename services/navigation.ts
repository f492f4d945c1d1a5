import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { ParamsOf } from './routeParams';
import { isTab, type RouteName, recordOf, routes, type TabName } from './routes';

type AnyParams = Record<string, object | undefined>;

/** The app's one navigation container; empty until it has mounted. */
export const navigationRef = createNavigationContainerRef<AnyParams>();

const afterMount: (() => void)[] = [];

/** Runs at once, or as soon as there are screens. */
export const whenReady = (run: () => void) => {
  if (navigationRef.isReady()) run();
  else afterMount.push(run);
};

export const onNavigationReady = () => {
  for (const run of afterMount.splice(0)) run();
};

type Arguments<Name extends RouteName | TabName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

const openRoutes = () => (navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined) ?? [];

/** What has come from outside the app. Whatever lies under it belongs to what the customer was doing before. */
const fromOutside = new Set<string>();

/** The returned function notes what has come to the front since. */
export const watchOpening = () => {
  const front = openRoutes().at(-1);
  return () => {
    const opened = openRoutes().at(-1);
    if (opened && opened.key !== front?.key) fromOutside.add(opened.key);
  };
};

/** Whether `navigate` would return to a page under something from outside, and close that. */
const liesUnderOutside = (name: RouteName, params?: object) => {
  const open = openRoutes();
  const isIt = (route: (typeof open)[number]) =>
    route.name === name && (!routes[name].stays || recordOf(name, route.params) === recordOf(name, params));
  const place = open.findLastIndex(isIt);
  return place >= 0 && name !== 'Main' && place < open.findLastIndex(({ key }) => fromOutside.has(key));
};

/** Opens a route, or returns to it when it is already open. */
export const navigate = <Name extends RouteName | TabName>(name: Name, ...[params]: Arguments<Name>) => {
  if (!navigationRef.isReady()) return;
  if (!isTab(name) && liesUnderOutside(name, params)) return push(name, params);
  const route: [name: string, params?: object] = isTab(name) ? ['Main', { screen: name, params }] : [name, params];
  navigationRef.navigate(...route, { pop: true });
};

/** Whether the front shows another record of that route: `navigate` would put the new one in its place. */
export const hidesOther = (name: string, params?: object) => {
  const front = openRoutes().at(-1);
  const route = name as RouteName;
  const { id, stays } = routes[route];
  return !!id && !stays && front?.name === name && recordOf(route, front.params) !== recordOf(route, params);
};

/** The same page, opened from outside earlier and covered at once by another that came so: no step leads on from it. */
const coveredCopy = (name: RouteName, params?: object) =>
  openRoutes().find(
    (route, place, open) =>
      route.name === name &&
      recordOf(name, route.params) === recordOf(name, params) &&
      [route, open[place + 1]].every((page) => page && fromOutside.has(page.key)),
  );

/**
 * For what comes from outside the app: opens a route and closes no other. What the front shows already loads anew.
 * Notifications that alternate bring the same pages to the front, and pile up no copies.
 */
export const openAbove = <Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) => {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!state) return;
  const note = watchOpening();
  const copy = coveredCopy(name, params);
  if (copy) {
    const routes = [...state.routes.filter(({ key }) => key !== copy.key), { ...copy, params }];
    navigationRef.resetRoot({ ...state, routes });
  } else {
    const open = hidesOther(name, params) ? StackActions.push : CommonActions.navigate;
    navigationRef.dispatch(open(name, params));
  }
  note();
};

/** Opens a route above itself too: an article that leads to another article. */
export const push = <Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
};

export const goBack = () => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
};

export const pop = (count: number) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.pop(count));
};

export const popToTop = () => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.popToTop());
};

export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/** Remembers the current screen; the returned function tells whether it is still on top. */
export const watchScreen = () => {
  const key = getCurrentRoute()?.key;
  return () => !!key && getCurrentRoute()?.key === key;
};

/** Remembers the current screen; the returned function goes back, unless the customer has left that screen. */
export const screenMark = () => {
  const stillShows = watchScreen();
  return () => {
    if (stillShows()) goBack();
  };
};

/** Leaves nothing open but the tabs. */
export const closeAllButTabs = () => {
  // Opened, they close what lies above them.
  navigate('Main');
  close(...(Object.keys(routes) as RouteName[]).filter((name) => name !== 'Main'));
};

let isRefused = false;

/** Whether the app, not the customer, closes the page that is just going. */
export const isClosedByApp = (type: string) => isRefused || type === 'NAVIGATE';

/** Leaves a page that the server refuses: for home, or back to what a notification or a link has interrupted. */
export const leaveRefused = () => {
  const open = openRoutes();
  isRefused = true;
  if (open.length > 2 && fromOutside.has(open.at(-1)!.key)) goBack();
  else navigate('Home');
  isRefused = false;
};

const closedKeys = new Set<string | undefined>();

/** Whether `close` has taken this route off the stack: it never comes back. */
export const wasClosed = ({ key }: { key?: string }) => closedKeys.has(key);

/** Removes routes from anywhere in the stack; those that aren't open are ignored. */
export const close = (...names: RouteName[]) => {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const routes = state?.routes.filter(({ name }) => !names.includes(name as RouteName));
  if (!state || !routes) return;
  for (const route of state.routes) if (!routes.includes(route)) closedKeys.add(route.key);
  navigationRef.resetRoot({ ...state, routes, index: routes.length - 1 });
};
