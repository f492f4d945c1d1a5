/** Only null and undefined are missing: zero, false and an empty text exist. */
export const checkIfExist = <Value>(value: Value): value is NonNullable<Value> => value != null;
