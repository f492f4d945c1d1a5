import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Input, loadPhoneLibrary } from '@tornelo/tornelo-ui';
import { Provider } from 'react-redux';
import type { CategoryForms } from '../jobForm/categoryForm';
import type { InitialValues } from '../jobForm/initialValues';
import { JobFormFlow } from '../jobForm/JobFormFlow';
import { AuthContext } from '../services/account/AuthContext';
import { loadI18n } from '../services/localizer';
import * as navigation from '../services/navigation';
import { setClock } from '../services/time/clock';
import type { Jobber } from '../store/actions/jobber';
import type { JobRequest } from '../store/actions/jobRequest';
import { store } from '../store/store';

const julie: Jobber = {
  ...{ id: 7, first_name: 'Julie', avatar: null, is_pro: false, is_top_jobber: false, rate: 4.8, rates_count: 12 },
  ...{ diploma: null, experience: null, stuffs: [], commitments: [], vehicles: [] },
};

/** What the customer has answered already, but for the category's own questions. */
const answers: Partial<InitialValues> = {
  title: 'Un service',
  date: '2027-03-13',
  addresses: [{ id: 5, address: '12 rue Mercière, 69002 Lyon', city_id: 3 }],
  phone: '+33612345678',
  pricing: { recommended: 18 },
  frequency: 'one_time',
  jobbers: [julie],
  jobber: julie,
};

const posted: JobRequest[] = [];
jest.spyOn(navigation, 'navigate').mockImplementation((...[, params]: unknown[]) => {
  posted.push((params as { data: JobRequest }).data);
});

const auth = { userToken: true, abTest: 1, onLogin: () => {}, onLogout: () => {}, changeAbTestVersion: () => {} };
const BUTTONS = { submit: 'Envoyer ma demande', see: 'Voir les prestataires', next: 'Suivant' };
const anyButton = new RegExp(`^(${Object.values(BUTTONS).join('|')})$`);

/** Presses the button of each step until the request is posted. */
const walkForm = (forms: CategoryForms, category: number, own?: Partial<InitialValues>) => {
  posted.length = 0;
  render(
    <AuthContext.Provider value={auth}>
      <Provider store={store}>
        <JobFormFlow form={forms[category]!} initialValues={{ ...answers, ...own, category }} />
      </Provider>
    </AuthContext.Provider>,
  );
  const pressed: string[] = [];
  while (!posted.length && pressed.length < 20) {
    const button = screen.getByText(anyButton);
    pressed.push(String(button.props.children));
    fireEvent.press(button);
  }
  return { pressed, data: posted[0] };
};

interface Figures {
  version: number;
  /** The hours that the form recommends. */
  hours: number;
  /** The number of steps for a customer who has a past jobber to choose. */
  steps: number;
  /** The last step's button once that jobber is chosen; by default it sends the request to that jobber. */
  button?: keyof typeof BUTTONS;
  ids: number[];
}

/** Every category of a universe is walked to its end, and posts what it should. */
export const testForms = (
  forms: CategoryForms,
  figures: Figures[],
  own: Partial<Record<number, Partial<InitialValues>>> = {},
) => {
  beforeAll(async () => {
    setClock('2027-03-10T10:00');
    await loadI18n();
    await loadPhoneLibrary();
    // Its code comes with the first phone field.
    const { unmount } = render(<Input.Phone selectedCountryCode="fr" handleCountryChange={() => {}} />);
    await act(() => import('../tornelo-ui/src/components/phone/phoneFields'));
    unmount();
  });

  describe.each(figures)(
    'version $version, $hours h in $steps steps',
    ({ ids, version, hours, steps, button = 'submit' }) => {
      test.each(ids)('%s', (category) => {
        const { pressed, data } = walkForm(forms, category, own[category]);
        expect(data).toMatchObject({
          ...{ category, version, nb_jobbers: 1, nb_hours: hours, nb_hours_calculated: hours, private_jobber_id: 7 },
          ...{ address_id: 5, phone: '+33612345678', photos: [null, null, null], price_per_hour: 18 },
        });
        expect(pressed).toHaveLength(steps);
        expect(pressed.at(-1)).toBe(BUTTONS[button]);
      });
    },
  );

  test('every category has its figures', () => {
    expect(figures.flatMap(({ ids }) => ids).sort()).toEqual(Object.keys(forms).map(Number).sort());
  });
};
