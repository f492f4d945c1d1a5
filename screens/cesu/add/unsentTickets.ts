import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

const holders = new Set<string>();

/** Says that this screen holds a ticket that has not been sent, as long as that is so. */
export const useUnsentTicket = (isHeld = true) => {
  const { key } = useRoute();
  useEffect(() => {
    if (!isHeld) return;
    holders.add(key);
    return () => void holders.delete(key);
  }, [key, isHeld]);
};

export const hasUnsentTickets = () => holders.size > 0;
