import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

/** "copied" comes from browsers that have no share sheet. Android calls a dismissal "shared" too. */
export const shareText = async (message: string): Promise<'shared' | 'dismissed' | 'copied'> =>
  (await Share.share({ message })).action === Share.sharedAction ? 'shared' : 'dismissed';

interface Media {
  uri: string;
  mimeType?: string;
  fileName?: string | null;
}

/** A picked photo or video. React Native's own sheet takes no file on Android. */
export const shareMedia = ({ uri, mimeType }: Media) =>
  shareAsync(uri, { mimeType }).catch((error) => {
    // A second tap, while the sheet opens: Android refuses another one.
    if (error.code !== 'ERR_SHARING_IN_PROGRESS') throw error;
  });
