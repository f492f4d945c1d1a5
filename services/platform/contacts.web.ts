import type * as phone from './contacts';

interface PickedContact {
  name?: string[];
  tel?: string[];
}
interface ContactPicker {
  select: (fields: string[], options: { multiple: boolean }) => Promise<PickedContact[]>;
}

/** The Contact Picker API of some mobile browsers: the customer picks the contacts to share each time. */
const picker = () => (navigator as { contacts?: ContactPicker }).contacts;
let picked: PickedContact[] = [];

export const getContactsAccess: typeof phone.getContactsAccess = async () => ({
  granted: false,
  canAskAgain: !!picker(),
});

export const askContactsAccess: typeof phone.askContactsAccess = async () => {
  // The picker opens only shortly after a user gesture.
  picked =
    (await picker()
      ?.select(['name', 'tel'], { multiple: true })
      .catch(() => [])) ?? [];
  return { granted: picked.length > 0, canAskAgain: !!picker() };
};

export const readContacts: typeof phone.readContacts = async () =>
  picked.map(({ name = [], tel = [] }, place) => {
    const [firstName, ...otherNames] = name[0]?.split(' ') ?? [];
    return {
      firstName,
      lastName: otherNames.join(' ') || undefined,
      phoneNumbers: tel.map((number, index) => ({ id: `${place}.${index}`, number })),
    };
  });
