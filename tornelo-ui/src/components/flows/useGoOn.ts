import { createContext, useContext } from 'react';

export const GoOnContext = createContext<(() => void) | undefined>(undefined);

/** For the Enter key of a step's field: does what the flow's button does, as long as that can be pressed. */
export const useGoOn = () => useContext(GoOnContext);
