export interface DirectParams {
  KavoroDirectAddEmploymentContractSuccess: { relationId: number; terminated: boolean };
  KavoroDirectMyRelation: { relationId: number };
}
