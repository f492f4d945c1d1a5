export const hasMouse = () => false;
