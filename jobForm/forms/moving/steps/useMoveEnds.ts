import type { JobRequest, RequestAddress } from '../../../../store/actions/jobRequest';
import type { InitialValues } from '../../../initialValues';
import type { JobFormStep } from '../../../steps/step';
import { useCommonDestinationAddress } from './useCommonDestinationAddress';
import { useCommonProperty } from './useCommonProperty';

interface Given {
  initialValues: InitialValues;
  /** Where the move starts. */
  address: RequestAddress | null;
  /** The destination's property stays as it was answered, whatever address is chosen. */
  keepsDestination?: boolean;
}

interface Titles {
  property: string;
  destinationAddress?: string;
  destinationProperty: string;
}

/** Both ends of a move. What is already known of a saved address is not asked again. */
export const useMoveEnds = ({ initialValues, address, keepsDestination }: Given) => {
  const { destination, destinationAddressConfig } = useCommonDestinationAddress({ initialValues });
  const { floor, destination_property_type, destination_floor, destination_lift, addresses } = initialValues;

  const propertyAt = (place: RequestAddress | null, savedFloor: InitialValues['floor']) => ({
    at: place?.id ?? place?.address,
    known: addresses?.find(({ id }) => id === place?.id),
    levels: place?.floor || savedFloor,
  });
  const answered = {
    known: { property_type: destination_property_type, floor: destination_floor || null, lift: destination_lift },
    levels: destination_floor,
  };

  const { property: startProperty, ...start } = useCommonProperty(propertyAt(address, floor));
  const { property: endProperty, ...end } = useCommonProperty(
    keepsDestination ? answered : propertyAt(destination, destination_floor),
  );

  const destinationData: Partial<JobRequest> = {
    destination_address: destination,
    destination_address_id: destination?.id,
    destination_address_name: destination?.address,
    destination_city_id: destination?.city_id,
    destination_place_id: destination?.place_id,
    destination_property_type: endProperty.property_type,
    destination_floor: endProperty.floor,
    destination_lift: endProperty.lift,
  };

  return {
    destination,
    startProperty,
    endProperty,
    destinationData,
    /** The steps for both ends, beginning with the start address. */
    endsConfig: (addressSteps: JobFormStep[], titles: Titles) => [
      ...addressSteps,
      ...start.propertyConfig(titles.property),
      ...destinationAddressConfig(titles.destinationAddress),
      ...end.propertyConfig(titles.destinationProperty),
    ],
  };
};
