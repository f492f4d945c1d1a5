import type { StackNavigationOptions } from '@react-navigation/stack';

/** Pages draw their own header. In a browser a card would otherwise grow with its content, and nothing could scroll. */
export const stackOptions: StackNavigationOptions = { headerShown: false, cardStyle: { flex: 1 } };
