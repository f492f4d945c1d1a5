export type Plural = { readonly zero: string; readonly one: string; readonly other: string };
export type Texts = { readonly [key: string]: string | Plural };
