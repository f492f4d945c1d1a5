import { normalizePx } from '../../theme/screen';
import { SKILLS_ICONS, type SkillPictureProps } from './skillsIcons';

export interface SkillIconProps extends Pick<SkillPictureProps, 'style'> {
  name: string;
  /** Accepted for compatibility and ignored: there is one size. */
  size?: string;
}

const side = normalizePx(23);

/** The coloured picture of a skill; one that has none draws nothing. */
export const SkillIcon = ({ name, style }: SkillIconProps) => {
  if (!Object.hasOwn(SKILLS_ICONS, name)) return null;
  const Picture = SKILLS_ICONS[name as keyof typeof SKILLS_ICONS];
  return <Picture width={side} height={side} style={style} />;
};
