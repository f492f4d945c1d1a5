/** A new token alone doesn't mean another customer: changing the password renews it too. */
const endsSession = ({ key, oldValue, newValue }: StorageEvent) =>
  key === null || (key === '@tornelo:token' && !newValue) || (key === '@tornelo:userId' && !!oldValue);

/** Tabs share one storage: when another signs out, or in as somebody else, this one starts anew from what is there. */
export const restartWhenSessionEndsElsewhere = (beforeRestart: () => Promise<unknown>) => {
  globalThis.addEventListener?.('storage', (event) => {
    if (endsSession(event)) void beforeRestart().finally(() => location.replace('/'));
  });
};
