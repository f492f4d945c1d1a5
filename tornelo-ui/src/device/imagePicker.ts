import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';

const squarePhoto: ImagePickerOptions = { mediaTypes: 'images', allowsEditing: true, aspect: [1, 1], quality: 0.6 };

const addressOf = ({ assets }: ImagePickerResult) => assets?.[0]?.uri ?? false;

/** The local address of the photo, or false when the customer cancels. The permission must have been given before. */
export const getImageFromLibrary = async () => addressOf(await launchImageLibraryAsync(squarePhoto));
export const getImageFromCamera = async () => addressOf(await launchCameraAsync(squarePhoto));
