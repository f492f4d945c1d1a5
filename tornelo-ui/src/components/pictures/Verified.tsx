import { Image } from 'react-native';
import verified from '../../assets/pictures/verified.png';

/** The shield of a checked identity. */
export const Verified = ({ width = 16, height = 16 }) => <Image source={verified} style={{ width, height }} />;
