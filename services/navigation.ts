import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { ParamsOf } from './routeParams';
import { isTab, type RouteName, type TabName } from './routes';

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

/** Opens a route, or returns to it when it is already open. */
export const navigate = <Name extends RouteName | TabName>(name: Name, ...[params]: Arguments<Name>) => {
  if (!navigationRef.isReady()) return;
  const route: [name: string, params?: object] = isTab(name) ? ['Main', { screen: name, params }] : [name, params];
  navigationRef.navigate(...route, { pop: true });
};

/** Opens a route and closes no other; an open one that `stays` comes to the front. */
export const openAbove = <Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) => {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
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
