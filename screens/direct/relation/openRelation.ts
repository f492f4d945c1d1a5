import { close, navigate } from '../../../services/navigation';

/** Ends a flow on a relation's summary, from which the way back leads to the list and then to the menu. */
export const openRelation = (relationId: number) => {
  close('KavoroDirectSuccessAddRelation', 'KavoroDirectAddEmploymentContractSuccess');
  navigate('Menu');
  navigate('KavoroDirectListRelation');
  navigate('KavoroDirectMyRelation', { relationId });
};
