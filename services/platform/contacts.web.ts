import type * as phone from './contacts';

interface PickedContact {
  name?: string[];
  tel?: string[];
}
interface ContactPicker {
  select: (fields: string[], options: { multiple: boolean }) => Promise<PickedContact[]>;
}

/** Some phones' browsers have one. It hands over the contacts that the customer picks, anew each time. */
const picker = () => (navigator as { contacts?: ContactPicker }).contacts;
let picked: PickedContact[] = [];

export const getContactsAccess: typeof phone.getContactsAccess = async () => ({
  granted: false,
  canAskAgain: !!picker(),
});

export const askContactsAccess: typeof phone.askContactsAccess = async () => {
  // It refuses to open long after a press.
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
