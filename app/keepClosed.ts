import { CommonActions, type NavigationAction, type NavigationState, type Router } from '@react-navigation/native';
import { wasClosed } from '../services/navigation';

/**
 * The browser's history still holds the stacks of a finished flow, and its back button would bring one back, with the
 * button that pays. Such an entry leads one screen back instead.
 */
export const keepClosed = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    const next = router.getStateForAction(state, action, options);
    if (!next?.routes.some(wasClosed)) return next;
    return router.getStateForAction(state, CommonActions.goBack() as Action, options) ?? state;
  },
});
