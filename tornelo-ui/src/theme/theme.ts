import { normalizePx, screen } from './screen';

export const spacing = {
  xs: normalizePx(4),
  s: normalizePx(8),
  sm: normalizePx(12),
  m: normalizePx(16),
  ml: normalizePx(24),
  l: normalizePx(32),
  xl: normalizePx(64),
};

export const radius = { xsmall: 4, small: 8, medium: 12, ml: 16, large: 20 };

export const shadow = {
  small: {
    shadowColor: '#13151B',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.08,
    shadowRadius: 8,
    elevation: 2,
  },
  medium: {
    shadowColor: '#13151B',
    shadowOffset: { width: 0, height: 6 },
    shadowOpacity: 0.14,
    shadowRadius: 18,
    elevation: 6,
  },
};

/** Padding for what ends at the bottom edge: room for an iPhone's home indicator, else `fallback` above Android's bar. */
export const paddingIphoneX = (fallback = 0) => (screen.hasNotch ? spacing.l : fallback + screen.navigationBarHeight);
