import { View, type ViewProps } from 'react-native';

/** Screen readers say what comes into it. It must be there before, and on Android be a view of its own. */
export const LiveArea = (props: ViewProps) => <View role="status" aria-live="polite" collapsable={false} {...props} />;
