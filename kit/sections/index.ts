import type { ReactNode } from 'react';
import { avatars } from './avatars';
import { buttons } from './buttons';
import { dialogs } from './dialogs';
import { fields } from './fields';
import { headers } from './headers';
import { rows } from './rows';
import { sheets } from './sheets';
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
  Widgets: widgets,
  Rows: rows,
  Avatars: avatars,
  Headers: headers,
  Sheets: sheets,
  Dialogs: dialogs,
};
