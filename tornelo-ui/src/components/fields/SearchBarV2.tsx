import { normalizePx } from '../../theme/screen';
import { SearchField, type SearchFieldProps } from './SearchField';

const Small = (props: SearchFieldProps) => <SearchField {...props} height={normalizePx(38)} />;
const Medium = (props: SearchFieldProps) => <SearchField {...props} height={normalizePx(48)} />;
const Large = (props: SearchFieldProps) => <SearchField {...props} height={normalizePx(56)} />;

export const SearchBarV2 = { Small, Medium, Large };
