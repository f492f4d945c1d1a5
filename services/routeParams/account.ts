/** An editor starts from what its caller shows. */
type Editor<Value, More = object> = ({ defaultValue?: Value | null } & More) | undefined;

export interface AccountParams {
  /** Called with the accepted code; in staff mode there is none. */
  ConfirmCode: { callback: (code: string) => void; type?: 'email' };
  DeleteAccountConfirmation: { reason: string; comment: string };
  EditBirthDate: Editor<string>;
  EditEmail: Editor<string>;
  EditFirstName: Editor<string>;
  /** Always starts from the stored address. */
  EditInvoiceAddress: Editor<string>;
  EditLastName: Editor<string>;
  /** `validateCallback` is given the number once the server has saved it. */
  EditPhoneNumber: Editor<string, { validateCallback?: (phoneNumber: string) => void }>;
  EditSex: Editor<number>;
}
