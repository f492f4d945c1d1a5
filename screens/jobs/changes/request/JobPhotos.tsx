import { Body14, spacing } from '@tornelo/tornelo-ui';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { useHandBack } from '../../../../components/page/useHandBack';
import { PhotosSelector } from '../../../../jobForm/fields/photos/PhotosSelector';
import { type UploadedPhoto, usePhotoUploads } from '../../../../jobForm/fields/photos/usePhotoUploads';
import { t } from '../../../../services/localizer';
import type { Job } from '../../../../store/actions/jobs';
import { selectJobs } from '../../../../store/jobs';
import type { State } from '../../../../store/slices';
import { useDispatch } from '../../../../store/useDispatch';

type Slot = Partial<UploadedPhoto> | undefined;

const slotsOf = ({ photos }: Job): Slot[] =>
  [photos[0], photos[1], photos[2]].map((photo) => photo && { id: photo.id, uri: photo.thumbnail });

const idsOf = (photos: (Slot | Job['photos'][number])[] = []) => photos.flatMap((photo) => photo?.id ?? []);

/** A request's photos. Each change is saved at once; the page closes when nothing is left to send. */
export const JobPhotos = ({ job }: { job: Job }) => {
  const [slots, setSlots] = useState(() => slotsOf(job));
  // Refs, because a photo may arrive after the page was left, when its state no longer changes.
  const latest = useRef(slots);
  const known = useRef(new Set(idsOf(job.photos)));
  const [isSaved, setSaved] = useState(false);
  const uploads = usePhotoUploads();
  const hasUnsent = uploads.some(({ picked }) => picked);
  const leave = useHandBack<void>(undefined);
  const store = useStore<State>();
  const dispatch = useDispatch();

  const change = (place: number, photo?: UploadedPhoto) => {
    latest.current = latest.current.map((slot, index) => (index === place - 1 ? photo : slot));
    if (photo) known.current.add(photo.id);
    // What another visit of this page has added meanwhile stays.
    const added = idsOf(selectJobs(store.getState()).details[job.id]?.photos).filter((id) => !known.current.has(id));
    setSlots(latest.current);
    setSaved(false);
    dispatch({ type: 'ADD_JOB_PHOTO', jobId: job.id, photos: [...idsOf(latest.current), ...added], onEnd: setSaved });
  };

  useEffect(() => {
    if (isSaved && !hasUnsent) leave();
  }, [isSaved, hasUnsent]);

  return (
    <PhotosSelector
      photo1={slots[0]}
      photo2={slots[1]}
      photo3={slots[2]}
      editable={job.photos_editable}
      uploads={uploads}
      onChange={change}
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
