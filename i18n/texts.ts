export type Plural = { readonly zero: string; readonly one: string; readonly other: string };
export type Texts = { readonly [key: string]: string | Plural };

/** A text for none or one, and another for more if that differs. */
export const plural = <One extends string, Other extends string>(one: One, other?: Other) => ({
  zero: one,
  one,
  other: other ?? one,
});
