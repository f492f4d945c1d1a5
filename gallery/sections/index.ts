import type { ReactNode } from 'react';
import { addresses } from './addresses';
import { alerts } from './alerts';
import { articles } from './articles';
import { avatars } from './avatars';
import { buttons } from './buttons';
import { chat } from './chat';
import { choices } from './choices';
import { dateChange } from './dateChange';
import { dialogs } from './dialogs';
import { fieldRows } from './fieldRows';
import { fields } from './fields';
import { files } from './files';
import { flow } from './flow';
import { headers } from './headers';
import { home } from './home';
import { moving } from './moving';
import { offers } from './offers';
import { payment } from './payment';
import { photosAndChoices } from './photosAndChoices';
import { pickers } from './pickers';
import { posting } from './posting';
import { ratings } from './ratings';
import { rows } from './rows';
import { search } from './search';
import { sheets } from './sheets';
import { steppers } from './steppers';
import { tags } from './tags';
import { texts } from './texts';
import { widgets } from './widgets';

/** Title of a section, then its examples by name. */
export type Examples = Record<string, ReactNode>;

export const sections: Record<string, Examples> = {
  Texts: texts,
  Buttons: buttons,
  Tags: tags,
  Fields: fields,
  Pickers: pickers,
  Search: search,
  Choices: choices,
  Widgets: widgets,
  Rows: rows,
  'Field rows': fieldRows,
  'Date change': dateChange,
  Articles: articles,
  Avatars: avatars,
  Headers: headers,
  Flow: flow,
  Steppers: steppers,
  Ratings: ratings,
  Sheets: sheets,
  Dialogs: dialogs,
  Alerts: alerts,
  Files: files,
  Chat: chat,
  'Home and VIP': home,
  Posting: posting,
  Offers: offers,
  Payment: payment,
  'Job form: photos and choices': photosAndChoices,
  'Job form: addresses': addresses,
  'Job form: moving': moving,
};
