import { useState } from 'react';
import type { TicketUpload } from '../../../store/actions/help';

/** The files that go with a message. They are removed by what they are: the strip may change during a send. */
export const useAttachments = () => {
  const [uploads, setUploads] = useState<TicketUpload[]>([]);
  const remove = (...gone: TicketUpload[]) => setUploads((now) => now.filter((upload) => !gone.includes(upload)));
  return {
    uploads,
    /** As a strip draws them. */
    files: uploads.map(({ uri, name, type }) => ({ uri, name, mimeType: type })),
    add: (upload: TicketUpload) => setUploads((now) => [...now, upload]),
    remove,
    removeUpload: (index: number) => remove(uploads[index]!),
  };
};
