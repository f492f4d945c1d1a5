import { useState } from 'react';
import type { TicketUpload } from '../../../store/actions/help';

/** A message's attachments. They are removed by identity, not by index: the list may change during a send. */
export const useAttachments = () => {
  const [uploads, setUploads] = useState<TicketUpload[]>([]);
  const remove = (...gone: TicketUpload[]) => setUploads((now) => now.filter((upload) => !gone.includes(upload)));
  return {
    uploads,
    /** In the form that `FileViewer` takes. */
    files: uploads.map(({ uri, name, type }) => ({ uri, name, mimeType: type })),
    add: (upload: TicketUpload) => setUploads((now) => [...now, upload]),
    remove,
    removeUpload: (index: number) => remove(uploads[index]!),
  };
};
