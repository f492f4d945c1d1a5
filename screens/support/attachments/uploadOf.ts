import type { TicketUpload } from '../../../store/actions/help';

interface PickedFile {
  uri: string;
  /** A document's; a picture has none worth showing. */
  name?: string;
  mimeType?: string;
}

/** Of what the two pickers give. */
const MEDIA_TYPES = new Map([
  ['pdf', 'application/pdf'],
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['gif', 'image/gif'],
  ['webp', 'image/webp'],
  ['heic', 'image/heic'],
]);

/** The extension of the address tells what a file is. Browsers' and some Android addresses have none: the picker does. */
export const uploadOf = ({ uri, name, mimeType }: PickedFile): TicketUpload => {
  const extension = uri.slice(uri.lastIndexOf('.') + 1);
  const known = MEDIA_TYPES.get(extension.toLowerCase());
  const type = known ?? (mimeType || (name ? 'application/pdf' : 'image/jpeg'));
  return { uri, type, name: name ?? `Image.${known ? extension : type.replace(/^.*\/|\+.*$/g, '')}` };
};
