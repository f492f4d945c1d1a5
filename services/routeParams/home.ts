export type GuaranteeType =
  | 'phone_assistance'
  | 'verified_profile'
  | 'good_remuneration'
  | 'assurance'
  | 'protection_or_cancellation'
  | 'secure_payment';

export interface HomeParams {
  CategoriesViewer: { headerTitle: string; description: string; categories: { id: number; subcategories: number[] } };
  Guarantees: { type: GuaranteeType };
}
