import { SearchBarV2 } from '@tornelo/tornelo-ui';

/** A search field in a grey bar. It takes the focus when it shows, unless told not to. */
export const SearchInput = SearchBarV2.Small;
