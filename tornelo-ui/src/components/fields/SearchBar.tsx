import { normalizePx } from '../../theme/screen';
import { SearchField, type SearchFieldProps } from './SearchField';

/** The first-generation search field, a capsule. */
export const SearchBar = (props: Omit<SearchFieldProps, 'editable' | 'containerStyle'>) => (
  <SearchField {...props} height={normalizePx(48)} borderRadius={normalizePx(24)} />
);
