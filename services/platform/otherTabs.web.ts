/** A new token alone doesn't mean another customer: changing the password renews it too. */
const endsSession = ({ key, oldValue, newValue }: StorageEvent) =>
  key === null || (key === '@tornelo:token' && !newValue) || (key === '@tornelo:userId' && !!oldValue && !!newValue);

const endsVisit = ({ key, oldValue, newValue }: StorageEvent) => key === '@tornelo:token' && !oldValue && !!newValue;

/** Tabs share one storage: when another signs in or out, this one starts anew from what is there. */
export const restartWithOtherTabs = (beforeRestart: (wasVisitor: boolean) => Promise<unknown>) => {
  globalThis.addEventListener?.('storage', (event) => {
    const wasVisitor = endsVisit(event);
    if (wasVisitor || endsSession(event)) void beforeRestart(wasVisitor).finally(() => location.replace('/'));
  });
};
