/** What a well-formed address looks like; whether it exists only the server can tell. */
export const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;
