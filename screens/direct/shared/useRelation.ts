import { useSelector } from 'react-redux';
import { type StoredRelation, selectDirect } from '../../../store/direct';

/** What is known of a relation so far: that may be nothing. */
export const useRelation = (relationId: number): StoredRelation =>
  useSelector(selectDirect).dictionary[relationId] ?? {};
