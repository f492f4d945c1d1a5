/** Whether the customer uses a mouse. */
export const hasMouse = () => false;
