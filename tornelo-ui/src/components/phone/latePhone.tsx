import { type ComponentType, lazy, Suspense } from 'react';
import type { PhoneProps } from './phoneFields';
import { loadPhoneLibrary } from './phoneLibrary';

type PhoneFields = typeof import('./phoneFields');

interface PlainProps {
  value?: string;
  autoFocus?: boolean;
  editable?: boolean;
}

/**
 * Loads the phone library and the flags, which are large, with the first phone field. Until then, or if that fails, a
 * plain field takes the number as it is typed.
 */
export const latePhone = <P extends PhoneProps & PlainProps>(
  choose: (fields: PhoneFields) => ComponentType<P>,
  Plain: ComponentType<P>,
) => {
  const Phone = lazy(() =>
    Promise.all([import('./phoneFields'), loadPhoneLibrary()]).then(
      ([fields]) => ({ default: choose(fields) }),
      () => ({ default: Plain }),
    ),
  );
  return (props: P) => (
    <Suspense fallback={<Plain {...props} value="" autoFocus={false} editable={false} />}>
      <Phone {...props} />
    </Suspense>
  );
};
