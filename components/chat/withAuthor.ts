/** A message on one line. The marketplace's own notices have no author. */
export const withAuthor = ({ first_name, body }: { first_name?: string | null; body: string }) =>
  first_name ? `${first_name} : ${body}` : body;
