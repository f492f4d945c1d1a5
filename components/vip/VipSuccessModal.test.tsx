import { act, screen } from '@testing-library/react-native';
import { getCurrentRoute } from '../../services/navigation';
import { store } from '../../store/store';
import { openPart, press } from '../../testing/openScreen';
import { dispatch } from '../../testing/signIn';
import { AppModals } from '../modals/AppModals';

const earnStatus = async (calendar_end_date: string | null) => {
  await openPart(AppModals);
  const data = { show_vip_status_modal: true, vip_status: { vip_active: true, calendar_end_date } };
  act(() => void dispatch({ type: 'EDIT_SEX_RESULT', result: { data: { data } } } as never));
  await screen.findByText('Statut VIP débloqué !');
};

test('a new status is announced with its end, and leads to its advantages', async () => {
  await earnStatus('2028-12-31');
  screen.getByText('31 déc. 2028');
  await press('Découvrir mes avantages');
  expect(getCurrentRoute()?.name).toBe('VipStatus');
  expect(store.getState().modalManager.showVipModal).toBe(false);
});

test('an end that is not known is left out', async () => {
  await earnStatus(null);
  expect(screen.queryByText(/Actif jusqu|Invalid/)).toBeNull();
  await press('Fermer');
  expect(screen.queryByText('Statut VIP débloqué !')).toBeNull();
});
