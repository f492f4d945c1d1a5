import { useEffect, useState } from 'react';
import { loadItalics } from '../../platform/italics';

type Parse = typeof import('./parseHtml').parseHtml;

let loaded: Parse | undefined;

/** The page's blocks. The parser is heavy: it comes with the first page that needs it, and nothing shows until then. */
export const useParsedHtml = (value: string, hideLinks?: boolean) => {
  const [{ parse, failure }, setState] = useState<{ parse?: Parse; failure?: unknown }>({ parse: loaded });
  useEffect(() => {
    if (parse) return;
    // Phones lay out a text only once, so its fonts come first. If they can't, it shows in others.
    Promise.all([import('./parseHtml'), loadItalics().catch(() => {})]).then(
      ([{ parseHtml }]) => {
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
