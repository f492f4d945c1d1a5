import { storeData, storedValue } from '@tornelo/tornelo-ui';
import { filePart } from '../services/platform/filePart';
import type { Answer } from '../store/actions';
import type { ProfileRequests } from '../store/actions/profile';
import { get, put } from './Api';
import type { Rows } from './row';
import { PASSWORD_PATH, replaceToken } from './statusHandling';

const companyFields = ({ name, address, tva }: ProfileRequests['EDIT_SOCIETY']['fields']) => ({
  ...address,
  company_name: name,
  company_vat: tva,
});

export const profile: Rows<keyof ProfileRequests> = {
  GET_VIP_DATA: { toast: { error: true }, send: () => get('/profile/vip_status') },
  GET_PROFILE_INFOS: { send: () => get('/profile/profile_informations') },
  GET_MENU_INFOS: { silent: true, send: () => get('/profile') },
  EDIT_PHONE_NUMBER: {
    toast: { success: 'alert.editPhoneNumber' },
    send: ({ phoneNumber }) => put('/profile/update_phone', { phone: phoneNumber }),
    echo: ({ phoneNumber }) => ({ phoneNumber }),
    goBack: true,
  },
  EDIT_BIRTH_DATE: {
    toast: { success: 'alert.editBirthdate' },
    send: ({ birthDate }) => put('/profile/update_date_of_birth', { date_of_birth: birthDate }),
    echo: ({ birthDate }) => ({ birthDate }),
    goBack: true,
  },
  EDIT_SEX: {
    toast: { success: 'alert.editSex' },
    send: ({ sex }) => put('/profile/update_sex', { sex }),
    echo: ({ sex }) => ({ sex }),
    goBack: true,
  },
  EDIT_PASSWORD: {
    toast: { error: true, success: 'alert.editPassword' },
    send: ({ password, newPassword }) =>
      replaceToken(async () => {
        // In staff mode the new token is the customer's, not the staff member's.
        const key = (await storedValue('veltToken')) ? 'veltToken' : 'token';
        const response = await put<Answer<'EDIT_PASSWORD'>>(PASSWORD_PATH, {
          current_password: password,
          password: newPassword,
        });
        const token = response.data?.data?.token;
        // At once: a sign-out that came in between would be undone.
        if (token) await storeData(key, token);
        return response;
      }),
    goBack: true,
  },
  EDIT_EMAIL: {
    toast: { error: true, success: 'alert.editEmail' },
    send: ({ email, code }) => put('/profile/update_email', { email, secure_code: code }),
    echo: ({ email }) => ({ email }),
    goBack: true,
  },
  EDIT_LAST_NAME: {
    toast: { success: 'alert.editLastName' },
    send: ({ lastName }) => put('/profile/update_last_name', { last_name: lastName }),
    echo: ({ lastName }) => ({ lastName }),
    goBack: true,
  },
  EDIT_FIRST_NAME: {
    toast: { success: 'alert.editFirstName' },
    send: ({ firstName }) => put('/profile/update_first_name', { first_name: firstName }),
    echo: ({ firstName }) => ({ firstName }),
    goBack: true,
  },
  GET_SOCIETY: { send: () => get('/profile/edit_company') },
  EDIT_SOCIETY: {
    toast: { success: 'alert.editSociety' },
    send: (fields) => put('/profile/update_company', companyFields(fields)),
    echo: companyFields,
    goBack: true,
  },
  GET_NOTIFICATIONS_USER: { send: () => get('/profile/edit_alert_settings') },
  EDIT_NOTIFICATIONS_USER: {
    busy: false,
    // Switches move optimistically, so every request must run to its end for a failure to move its switch back.
    every: true,
    send: ({ parameter, value }) => put('/profile/update_alert_settings', { [parameter]: value }),
    echo: ({ index, parameter, value }) => ({ index, parameter, value }),
  },
  EDIT_INVOICE_ADDRESS: {
    toast: { success: 'alert.editAddress' },
    send: ({ address }) => put('/profile/update_address', address),
    echo: ({ address }) => address,
    goBack: true,
  },
  EDIT_PROFILE_PICTURE: {
    send: async ({ picture }) => {
      const form = new FormData();
      form.append('attachment', ...(await filePart(picture, { name: 'test.jpg', type: 'image/jpg' })));
      return put('/profile/update_avatar', form);
    },
  },
};
