import { useIsFocused } from '@react-navigation/native';
import { type BottomModalHandle, ButtonV2, List, Loader, NoResults } from '@tornelo/tornelo-ui';
import { useEffect, useRef, useState } from 'react';
import { useHandBack } from '../../components/page/useHandBack';
import { failureOf } from '../../services/failure';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import { addressExamples } from '../../services/places/addressExamples';
import type { ScreenProps } from '../../services/routeParams';
import { useDispatch } from '../../store/useDispatch';
import { IncompleteAddressSheet } from './IncompleteAddressSheet';
import { addressOf, type Suggestion, suggestAddresses } from './places';
import { SearchPage } from './SearchPage';
import { useSuggestions } from './useSuggestions';

/** Finds an address while it is typed, and hands it to the screen that asked for one. */
export const SearchAddressScreen = ({ route: { params } }: ScreenProps<'SearchAddress'>) => {
  const { suggestions, launchSearchRequest, ...bar } = useSuggestions((term) => suggestAddresses(term, params?.locale));
  const [picked, setPicked] = useState<Suggestion>();
  const incompleteSheet = useRef<BottomModalHandle>(null);
  const handBack = useHandBack(params?.validateAddressCallback);
  const isFocused = useIsFocused();
  const dispatch = useDispatch();

  const type = (text: string) => {
    setPicked(undefined);
    launchSearchRequest(text);
  };
  // A newer list may hold the address too.
  const isPicked = ({ id }: Suggestion) => !!picked && id === picked.id;
  // The first tap counts, as long as its address is on show.
  const checkIsAddressValid = (suggestion: Suggestion) => setPicked(suggestions?.some(isPicked) ? picked : suggestion);
  const typeByHand = () => navigate('SearchAddressManual', params);

  // The answer is dropped if the customer has left or typed on meanwhile.
  if (picked && !isFocused) setPicked(undefined);
  useEffect(() => {
    if (!picked) return;
    let isAwaited = true;
    const check = async () => {
      const answer = await addressOf(picked.id).catch(failureOf);
      if (!isAwaited) return;
      setPicked(undefined);
      if (!('kind' in answer)) handBack(answer);
      // A lost connection doesn't mean that the address is incomplete.
      else if (answer.kind === 'noNetwork') dispatch({ type: 'DISPATCH_ERROR', error: answer.message });
      else incompleteSheet.current?.open();
    };
    void check();
    return () => {
      isAwaited = false;
    };
  }, [picked]);

  return (
    <SearchPage
      title={t('common.address')}
      placeholder={addressExamples(params?.locale)?.addressPlaceholder}
      {...bar}
      onChangeText={type}
      autoFocus={false}
      empty={
        suggestions?.length === 0 && (
          <NoResults
            aloud
            title={t('common.noResult')}
            body={t('searchAddress.noResult')}
            renderButton={<ButtonV2.Medium title={t('searchAddress.manually')} onPress={typeByHand} />}
          />
        )
      }
    >
      {suggestions?.map((suggestion) => (
        <List.Compact
          key={suggestion.id ?? suggestion.description}
          divider
          title={suggestion.description}
          icon="map-marker-solid"
          chevron={!isPicked(suggestion)}
          RightComponent={isPicked(suggestion) && <Loader visible color="primary" />}
          onPress={() => checkIsAddressValid(suggestion)}
        />
      ))}
      {suggestions?.length ? (
        <List.Compact
          title="Ajouter une adresse manuellement"
          chevron={false}
          override={{ Title: { color: 'primary', fontWeight: 'medium' } }}
          icon="plus-circle"
          onPress={typeByHand}
        />
      ) : null}
      <IncompleteAddressSheet ref={incompleteSheet} typeByHand={typeByHand} />
    </SearchPage>
  );
};
