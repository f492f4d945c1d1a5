import { Image } from 'react-native';
import proBadge from '../../assets/pictures/proBadge.png';

/** Shown after the name of a professional. */
export const ProBadge = ({ width = 31, height = 18 }) => (
  <Image source={proBadge} accessibilityLabel="PRO" style={{ width, height }} />
);
