import { useSelector } from 'react-redux';
import { type StoredRelation, selectDirect } from '../../../store/direct';

/** The stored fields of a relation; there may be none yet. */
export const useRelation = (relationId: number): StoredRelation =>
  useSelector(selectDirect).dictionary[relationId] ?? {};
