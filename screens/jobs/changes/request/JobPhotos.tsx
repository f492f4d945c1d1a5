import { Body14, spacing } from '@tornelo/tornelo-ui';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PhotosSelector } from '../../../../jobForm/fields/photos/PhotosSelector';
import { type UploadedPhoto, usePhotoUploads } from '../../../../jobForm/fields/photos/usePhotoUploads';
import { t } from '../../../../services/localizer';
import type { Job } from '../../../../store/actions/jobs';
import { useDispatch } from '../../../../store/useDispatch';

type Slot = Partial<UploadedPhoto> | undefined;

const slotsOf = ({ photos }: Job): Slot[] =>
  [photos[0], photos[1], photos[2]].map((photo) => photo && { id: photo.id, uri: photo.thumbnail });

/** A request's photos. Each change is saved, and saving closes the page. */
export const JobPhotos = ({ job }: { job: Job }) => {
  const [changed, setChanged] = useState<Slot[]>();
  const uploads = usePhotoUploads();
  const dispatch = useDispatch();
  const slots = changed ?? slotsOf(job);
  const isUploading = uploads.some(({ picked }) => typeof picked?.percent === 'number');
  const jobId = job.id;

  useEffect(() => {
    // A photo that is still on its way would be lost with the page.
    if (!changed || isUploading) return;
    dispatch({ type: 'ADD_JOB_PHOTO', jobId, photos: changed.flatMap((slot) => slot?.id ?? []) });
  }, [changed, isUploading, jobId, dispatch]);

  return (
    <PhotosSelector
      photo1={slots[0]}
      photo2={slots[1]}
      photo3={slots[2]}
      editable={job.photos_editable}
      uploads={uploads}
      onChange={(place, photo) =>
        setChanged((before = slots) => before.map((slot, index) => (index === place - 1 ? photo : slot)))
      }
      TopComponent={
        <Body14 color="gray600" style={styles.label}>
          {t('common.photos')}
        </Body14>
      }
      containerStyle={styles.photos}
    />
  );
};

const styles = StyleSheet.create({
  photos: { paddingVertical: spacing.m },
  label: { marginHorizontal: spacing.m, marginBottom: spacing.xs },
});
