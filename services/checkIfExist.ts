/** Zero, false and an empty text are answers too. */
export const checkIfExist = <Value>(value: Value): value is NonNullable<Value> => value != null;
