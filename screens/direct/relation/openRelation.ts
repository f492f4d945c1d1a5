import { close, navigate } from '../../../services/navigation';

/**
 * Ends a flow on a relation's summary, from which the way back leads to the list and then to the menu. Without an id
 * it ends on the list.
 */
export const openRelation = (relationId?: number) => {
  close('KavoroDirectSuccessAddRelation', 'KavoroDirectAddEmploymentContractSuccess');
  navigate('Menu');
  navigate('KavoroDirectListRelation');
  if (relationId) navigate('KavoroDirectMyRelation', { relationId });
};
