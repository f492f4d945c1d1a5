import type { ImageSourcePropType } from 'react-native';
import be from '../../assets/flags/be.png';
import ch from '../../assets/flags/ch.png';
import fr from '../../assets/flags/fr.png';
import lu from '../../assets/flags/lu.png';
import nl from '../../assets/flags/nl.png';

/** The flags of `COUNTRIES`, without the two hundred others that `FlagResource` brings. */
export const marketFlags: Record<string, ImageSourcePropType> = { be, ch, fr, lu, nl };
