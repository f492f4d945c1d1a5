import { slice } from './slice';

/** The company that the customer books for. */
export interface Society {
  address: string | null;
  name: string | null;
  tva: string | null;
}

export const society = slice<Society>(
  { address: null, name: null, tva: null },
  {
    GET_SOCIETY_RESULT: (_, { street_address, company_name, company_vat }) => ({
      address: street_address,
      name: company_name,
      tva: company_vat,
    }),
    EDIT_SOCIETY_RESULT: ({ address, tva }, __, { address_name, company_name, company_vat }) => ({
      address: address_name ?? address,
      name: company_name,
      tva: company_vat ?? tva,
    }),
  },
);

export const selectSociety = (state: { society: Society }) => state.society;
