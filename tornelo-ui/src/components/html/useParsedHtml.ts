import { useEffect, useState } from 'react';

type Parse = typeof import('./parseHtml').parseHtml;

let loaded: Parse | undefined;

/** The page's blocks. The parser is heavy: it comes with the first page that needs it, and nothing shows until then. */
export const useParsedHtml = (value: string, hideLinks?: boolean) => {
  const [{ parse, failure }, setState] = useState<{ parse?: Parse; failure?: unknown }>({ parse: loaded });
  useEffect(() => {
    if (parse) return;
    import('./parseHtml').then(
      ({ parseHtml }) => {
        loaded = parseHtml;
        setState({ parse: parseHtml });
      },
      (failure) => setState({ failure }),
    );
  }, []);
  // The screen's error boundary offers a retry.
  if (failure) throw failure;
  return parse?.(value, hideLinks) ?? [];
};
