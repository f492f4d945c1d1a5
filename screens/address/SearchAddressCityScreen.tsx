import { ListCompactMemoized, NoResults } from '@tornelo/tornelo-ui';
import { useHandBack } from '../../components/page/useHandBack';
import { t } from '../../services/localizer';
import { addressExamples } from '../../services/places/addressExamples';
import type { ScreenProps } from '../../services/routeParams';
import { suggestCities } from './places';
import { SearchPage } from './SearchPage';
import { useSuggestions } from './useSuggestions';

/** Finds the city of a street that is typed by hand. */
export const SearchAddressCityScreen = ({ route: { params } }: ScreenProps<'SearchAddressCity'>) => {
  const { suggestions, launchSearchRequest, ...bar } = useSuggestions((term) => suggestCities(term, params?.locale));
  const handBack = useHandBack(params?.validateCityCallback);

  return (
    <SearchPage
      title={t('searchAddressCity.headerTitle')}
      placeholder={addressExamples(params?.locale)?.cityPlaceHolder}
      {...bar}
      onChangeText={launchSearchRequest}
      autoFocus
      empty={!!bar.text && suggestions?.length === 0 && <NoResults aloud title={t('common.noResult')} />}
    >
      {suggestions?.map((city) => (
        <ListCompactMemoized key={city.id} title={city.city} showSeparator onPress={() => handBack(city)} />
      ))}
    </SearchPage>
  );
};
