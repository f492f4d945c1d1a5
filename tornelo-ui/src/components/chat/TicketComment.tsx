import { StyleSheet, View } from 'react-native';
import { isWebAddress, openURL } from '../../device/openURL';
import { normalizePx } from '../../theme/screen';
import { spacing } from '../../theme/theme';
import { Html } from '../html/Html';
import { Icon } from '../icons/Icon';
import { memoOn } from '../memoOn';
import { Avatar } from '../pictures/Avatar';
import { FileViewer } from '../pictures/FileViewer';
import { List } from '../rows/List';
import { TicketHeading } from './TicketHeading';

/** A file attached to a message, as the server sends it. */
export interface TicketAttachment {
  file_name: string;
  file_url: string;
  thumbnail_url?: string | null;
}

export interface TicketCommentProps {
  avatar?: string | null;
  firstName: string;
  /** Already formatted. */
  createdAt: string;
  /** The message, as HTML. */
  body: string;
  attachments?: TicketAttachment[];
}

const AVATAR = normalizePx(48);
const THUMBNAIL = normalizePx(36);

/** Collapses the runs of empty lines that mail programs leave. */
const closeUp = (body: string) => body.replace(/(<br\s*\/?>\s*){3}/gi, '<br><br>');

const Attachment = ({ file_name, file_url, thumbnail_url }: TicketAttachment) => (
  <List.Compact
    title={file_name}
    chevron={false}
    override={{ Title: { fontWeight: 'medium', numberOfLines: 1 } }}
    LeftComponent={<FileViewer.Common uri={thumbnail_url || file_url} width={THUMBNAIL} height={THUMBNAIL} />}
    RightComponent={isWebAddress(file_url) && <Icon name="download" color="gray600" size="large" />}
    onPress={isWebAddress(file_url) ? () => void openURL(file_url) : undefined}
    containerStyle={styles.attachment}
  />
);

/** One message of a ticket, with its files. */
export const TicketComment = memoOn(
  ({ avatar, firstName, createdAt, body, attachments = [] }: TicketCommentProps) => (
    <View style={styles.comment}>
      <Avatar uri={avatar} size={AVATAR} name={firstName} />
      <View style={styles.column}>
        <TicketHeading title={firstName} createdAt={createdAt} />
        <Html type="message" value={closeUp(body)} style={attachments.length > 0 && styles.body} />
        {attachments.map((file) => (
          <Attachment key={file.file_url} {...file} />
        ))}
      </View>
    </View>
  ),
  ['avatar', 'firstName', 'createdAt', 'body'],
);

const styles = StyleSheet.create({
  comment: { flexDirection: 'row', padding: spacing.m },
  column: { flex: 1, marginLeft: spacing.s },
  body: { marginBottom: spacing.s },
  attachment: { paddingHorizontal: 0, paddingVertical: spacing.s },
});
