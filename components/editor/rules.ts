import * as v from 'valibot';
import type { TextKey } from '../../i18n';
import { EMAIL, looksLikeEmail } from '../../services/account/emailAddress';
import { t } from '../../services/localizer';

const SHORTEST_PASSWORD = 8;

/** A rule's message, translated when it is shown and not when the schema is built. */
export const says = (key: TextKey) => () => t(key);

export const required = (message: TextKey) => v.pipe(v.string(), v.nonEmpty(says(message)));

export const firstName = v.pipe(
  required('formik.requiredFirstName'),
  v.check((name) => !looksLikeEmail(name), 'Certains caractères ne sont pas acceptés'),
);

export const lastName = required('formik.requiredLastName');

export const email = v.pipe(required('formik.requiredEmail'), v.regex(EMAIL, says('formik.badEmail')));

export const password = v.pipe(
  required('formik.requiredPassword'),
  v.minLength(SHORTEST_PASSWORD, says('formik.passwordLength')),
);
