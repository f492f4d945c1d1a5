/** An installed app holds all of its code. */
export const renewApp = async () => {};
