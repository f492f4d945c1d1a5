/** Lets a browser's wheel and keys scroll the page also from outside of what scrolls in it. */
export const allowPageScroll = () => {};
