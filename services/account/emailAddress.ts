/** What a well-formed address looks like; whether it exists only the server can tell. */
export const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

/** People type their address as their first name by mistake, and would then be greeted by it. */
export const looksLikeEmail = (name: string) => /[@.]|gmail|outlook|hotmail/i.test(name);
