import { useEffect, useState } from 'react';
import { failureOf } from '../../services/failure';
import { useDispatch } from '../../store/useDispatch';

/** The debounce delay, in milliseconds. */
const REST = 400;

const expectList = <Entry>(found: Entry[]) => {
  if (!Array.isArray(found)) throw new Error('The answer has no list');
  return found;
};

/** What the marketplace suggests for the typed text; the answer to an older text is dropped. */
export const useSuggestions = <Suggestion>(ask: (term: string) => Promise<Suggestion[]>) => {
  const dispatch = useDispatch();
  const [typed, setTyped] = useState<{ text: string }>();
  const [suggestions, setSuggestions] = useState<Suggestion[]>();
  const [loading, setLoading] = useState(false);
  const [failed, setFailed] = useState<typeof typed>();

  useEffect(() => {
    if (!typed) return;
    let isLatest = true;
    const report = (error: unknown) => {
      const { kind, message } = failureOf(error);
      if (isLatest) setFailed(typed);
      // A sign-out shows its own toast.
      if (isLatest && kind !== 'signedOut') dispatch({ type: 'DISPATCH_ERROR', error: message });
      return [];
    };
    const search = async () => {
      setLoading(true);
      const found = await ask(typed.text).then(expectList).catch(report);
      if (!isLatest) return;
      setSuggestions(found);
      setLoading(false);
    };
    const rest = setTimeout(search, REST);
    return () => {
      isLatest = false;
      clearTimeout(rest);
    };
  }, [typed]);

  const launchSearchRequest = (text: string) => setTyped({ text });
  /** Asks again for a text whose search has failed. */
  const retry = () => {
    if (typed && typed === failed) setTyped({ ...typed });
  };
  return { text: typed?.text ?? '', suggestions, loading, launchSearchRequest, retry };
};
