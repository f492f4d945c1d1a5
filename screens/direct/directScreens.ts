// Loaded together: see app/screens.ts.

export * from './contracts/contractSteps';
export * from './contracts/KavoroDirectAddEmploymentContractOnboardingScreen';
export * from './contracts/KavoroDirectEmploymentContractDetailsScreen';
export * from './payments/KavoroDirectEditPaymentScreen';
export * from './payments/KavoroDirectPaymentManagerScreen';
export * from './payments/paymentDetails';
export * from './relation/KavoroDirectCancelRelationScreen';
export * from './relation/KavoroDirectHelpCenterScreen';
export * from './relation/KavoroDirectHistoryScreen';
export * from './relation/KavoroDirectInvoicesScreen';
export * from './relation/KavoroDirectListRelationScreen';
export * from './relation/KavoroDirectMyRelationScreen';
export * from './settings/KavoroDirectManageRelationScreen';
export * from './settings/termEditors';
export * from './wizard/activation/activationStep';
export * from './wizard/activation/KavoroDirectAddIbanScreen';
export * from './wizard/activation/KavoroDirectAddVoucherScreen';
export * from './wizard/activation/KavoroDirectSuccessAddRelationScreen';
export * from './wizard/declarationDetails';
export * from './wizard/declarationStep';
export * from './wizard/employeeSteps';
export * from './wizard/KavoroDirectChooseNbHoursScreen';
export * from './wizard/paymentSteps';
export * from './wizard/planStep';
export * from './wizard/presentation';
export * from './wizard/workSteps';
