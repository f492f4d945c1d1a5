import type { TicketUpload } from '../../../store/actions/help';

interface PickedFile {
  uri: string;
  /** Only a document has a name worth showing. */
  name?: string;
  mimeType?: string;
}

/** The media types that the two pickers can return. */
const MEDIA_TYPES = new Map([
  ['pdf', 'application/pdf'],
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['gif', 'image/gif'],
  ['webp', 'image/webp'],
  ['heic', 'image/heic'],
]);

/** The file's type comes from its URI's extension, or from the picker where there is none (browsers, some Androids). */
export const uploadOf = ({ uri, name, mimeType }: PickedFile): TicketUpload => {
  const extension = uri.slice(uri.lastIndexOf('.') + 1);
  const known = MEDIA_TYPES.get(extension.toLowerCase());
  const type = known ?? (mimeType || (name ? 'application/pdf' : 'image/jpeg'));
  return { uri, type, name: name ?? `Image.${known ? extension : type.replace(/^.*\/|\+.*$/g, '')}` };
};
