/** Whether there is a pointer that can't swipe. */
export const hasMouse = () => false;
