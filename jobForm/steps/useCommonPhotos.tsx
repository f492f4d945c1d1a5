import { useState } from 'react';
import { t } from '../../services/localizer';
import { PhotosSelector } from '../fields/photos/PhotosSelector';
import { type UploadedPhoto, usePhotoUploads } from '../fields/photos/usePhotoUploads';
import { type Override, stepOf } from './step';

const NO_PHOTOS: (UploadedPhoto | undefined)[] = [undefined, undefined, undefined];

export const useCommonPhotos = () => {
  const [photos, setPhotos] = useState(NO_PHOTOS);
  const uploads = usePhotoUploads();
  const [photo1, photo2, photo3] = photos;

  const put = (slot: number, photo?: UploadedPhoto) =>
    setPhotos((current) => current.map((one, index) => (index === slot - 1 ? photo : one)));

  const photosConfig = ({ override }: { override?: Override } = {}) =>
    stepOf(
      t('request.step2'),
      <PhotosSelector photo1={photo1} photo2={photo2} photo3={photo3} onChange={put} uploads={uploads} />,
      { isUploading: uploads.some(({ picked }) => typeof picked?.percent === 'number') },
      override,
    );

  return { photos: photos.map((photo) => photo?.id ?? null), photosConfig };
};
