import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';
import child from '../../assets/skills/child.png';
import cleaning from '../../assets/skills/cleaning.png';
import delivery from '../../assets/skills/delivery.png';
import diy from '../../assets/skills/diy.png';
import event from '../../assets/skills/event.png';
import gardening from '../../assets/skills/gardening.png';
import it from '../../assets/skills/it.png';
import moving from '../../assets/skills/moving.png';
import pet from '../../assets/skills/pet.png';
import tutoring from '../../assets/skills/tutoring.png';

export interface SkillPictureProps {
  width: number;
  height: number;
  style?: ImageProps['style'];
}

const picture =
  (source: ImageSourcePropType) =>
  ({ width, height, style }: SkillPictureProps) => <Image source={source} style={[{ width, height }, style]} />;

const DiyIcon = picture(diy);
const GardeningIcon = picture(gardening);
const MaidIcon = picture(cleaning);
const MoveIcon = picture(moving);
const ChildIcon = picture(child);
const PetIcon = picture(pet);
const ItIcon = picture(it);
const ConciergeIcon = picture(event);
const DeliveryIcon = picture(delivery);
const TutoringIcon = picture(tutoring);

/** @public */
export {
  ChildIcon,
  ConciergeIcon,
  DeliveryIcon,
  DiyIcon,
  GardeningIcon,
  ItIcon,
  MaidIcon,
  MoveIcon,
  PetIcon,
  TutoringIcon,
};

/** The picture of each kind of service. */
export const SKILLS_ICONS = {
  diy: DiyIcon,
  diy_plumbing: DiyIcon,
  diy_renovation: DiyIcon,
  diy_electricity_automation: DiyIcon,
  gardening: GardeningIcon,
  gardening_tree_cutting: GardeningIcon,
  cleaning: MaidIcon,
  ironing: MaidIcon,
  it: ItIcon,
  removal: MoveIcon,
  baby_sitting: ChildIcon,
  pet_sitting: PetIcon,
  event_organize: ConciergeIcon,
  homework_support: TutoringIcon,
  delivery: DeliveryIcon,
};
