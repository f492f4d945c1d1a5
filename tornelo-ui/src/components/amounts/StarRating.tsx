import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Localizer } from '../../texts/localizer';
import { normalizePx } from '../../theme/screen';
import type { Color } from '../../theme/text';
import { radius } from '../../theme/theme';
import { Pressable } from '../buttons/Pressable';
import { Icon, type IconName } from '../icons/Icon';

interface StarRatingProps {
  rating?: number | null;
  maxStars?: number;
  /** Only shows the rating. */
  disabled?: boolean;
  /** Called with the chosen number of stars. */
  selectedStar?: (rating: number) => void;
  emptyStar?: IconName;
  fullStarColor?: Color;
  emptyStarColor?: Color;
  /** In points. */
  starSize?: number;
  starStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const spokenRating = (rate: number, max: number) => Localizer.t('tnl.spoken.rating', { rate, max });

/** A row of stars, which shows a rating or asks for one. */
export const StarRating = ({
  rating,
  maxStars = 5,
  disabled = false,
  selectedStar,
  emptyStar = 'star-solid',
  fullStarColor = 'warning500',
  emptyStarColor = 'gray200',
  starSize = normalizePx(40),
  starStyle,
  containerStyle,
}: StarRatingProps) => {
  const stars = useRef<(View | null)[]>([]);
  const full = Math.round(rating ?? 0);
  const numbers = Array.from({ length: maxStars }, (_, index) => index + 1);

  const glyph = (star: number) => (
    <Icon
      name={star <= full ? 'star-solid' : emptyStar}
      color={star <= full ? fullStarColor : emptyStarColor}
      style={{ fontSize: starSize }}
    />
  );

  if (disabled || !selectedStar) {
    return (
      <View
        accessible
        role="img"
        accessibilityLabel={spokenRating(rating ?? 0, maxStars)}
        style={[styles.row, containerStyle]}
      >
        {numbers.map((star) => (
          <View key={star} style={starStyle}>
            {glyph(star)}
          </View>
        ))}
      </View>
    );
  }

  const choose = (star: number) => {
    if (star < 1 || star > maxStars) return;
    selectedStar(star);
    stars.current[star]?.focus();
  };
  return (
    <View role="radiogroup" style={[styles.row, containerStyle]}>
      {numbers.map((star) => {
        const less = () => choose(star - 1);
        const more = () => choose(star + 1);
        return (
          <Pressable
            key={star}
            ref={(view) => {
              stars.current[star] = view;
            }}
            role="radio"
            aria-checked={star === full}
            accessibilityLabel={spokenRating(star, maxStars)}
            tabIndex={star === (full || 1) ? 0 : -1}
            onPress={() => selectedStar(star)}
            keys={{ ArrowLeft: less, ArrowDown: less, ArrowRight: more, ArrowUp: more }}
            containerStyle={[styles.target, starStyle]}
          >
            {glyph(star)}
          </Pressable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  target: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: radius.small },
});
