import { NavigationRouteContext, useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { useAuth } from '../../services/account/AuthContext';
import { LateAnswer } from '../../services/HttpError';
import type { Response } from '../../store/actions/request';
import { type Shape, withListsAt } from '../../store/lists';
import type { Load } from './load';

interface Options<Answer> {
  /** What the request depends on: when it changes, the request is sent again. */
  key?: string | number;
  /** Asks again whenever the screen comes back into view, or a notification leads to it. */
  onFocus?: boolean;
  /** Where the answer holds lists: one that the server leaves out is empty. */
  lists?: Shape;
  /** Neither callback runs for a request that has been superseded. */
  onAnswer?: (answer: Answer) => void;
  onError?: (error: unknown) => void;
}

export interface Answered<Answer> extends Load {
  /** The answer for the current `key`. */
  answer: Answer | undefined;
  /** The latest answer, possibly for an earlier `key`: to show while the new one loads. */
  lastAnswer: Answer | undefined;
  /** Asks once more behind the page, which then shows the new answer. A failure is the caller's to tell. */
  renew: () => Promise<Answer>;
}

/** Loads what a screen asks the server itself. An answer that is no longer wanted is dropped. */
export const useAnswer = <Answer>(
  question: () => Promise<Response<Answer>>,
  { key, onFocus, lists, onAnswer, onError }: Options<Answer> = {},
): Answered<Answer> => {
  const [asking, setAsking] = useState({ key, status: 'waiting' as Load['status'], isRefreshing: false });
  const [last, setLast] = useState<{ key: typeof key; answer: Answer }>();
  const wanted = useRef<Promise<unknown>>(undefined);
  const isFocused = useIsFocused();
  const isDue = isFocused || !onFocus;
  // An iPhone's indicator that turns while its page is covered would stand still there afterwards.
  if (!isFocused && asking.isRefreshing) setAsking({ ...asking, isRefreshing: false });
  const { userToken } = useAuth();
  const params = useContext(NavigationRouteContext)?.params;

  const answered = async () => {
    const { data } = await question();
    if (!data?.data) throw new Error('The answer is empty');
    return withListsAt(lists, data.data);
  };

  const ask = (isRefreshing: boolean) => {
    const asked = answered();
    wanted.current = asked;
    setAsking({ key, status: 'waiting', isRefreshing });
    asked.then(
      (answer) => {
        if (wanted.current !== asked) return;
        setLast({ key, answer });
        setAsking({ key, status: 'ready', isRefreshing: false });
        onAnswer?.(answer);
      },
      (error) => {
        if (wanted.current !== asked) return;
        // A visitor has signed in while the page was loading: it asks anew.
        if (error instanceof LateAnswer && !userToken) return ask(isRefreshing);
        setAsking({ key, status: 'failed', isRefreshing: false });
        onError?.(error);
      },
    );
  };

  useEffect(() => {
    if (!isDue) return;
    ask(false);
    return () => {
      wanted.current = undefined;
    };
  }, [key, isDue, onFocus && params]);

  return {
    answer: last?.key === key ? last?.answer : undefined,
    lastAnswer: last?.answer,
    status: asking.key === key ? asking.status : 'waiting',
    isRefreshing: asking.isRefreshing,
    refresh: () => ask(true),
    reload: () => ask(false),
    renew: async () => {
      const answer = await answered();
      setLast({ key, answer });
      return answer;
    },
  };
};
