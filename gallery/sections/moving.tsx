import { type ReactNode, useState } from 'react';
import { FormFurnitureQuantity } from '../../jobForm/fields/moving/FormFurnitureQuantity';
import { HedgeTrimmingHelp } from '../../jobForm/forms/gardening/HedgeTrimmingHelp';
import { getFurnitureValues } from '../../jobForm/forms/moving/estimate/homeVolume';
import { VEHICLES, type VehicleSize } from '../../jobForm/forms/moving/estimate/vehicles';
import { FlowChooseVehicle } from '../../jobForm/forms/moving/steps/FlowChooseVehicle';
import { useCommonRecap } from '../../jobForm/forms/moving/steps/useCommonRecap';

const Furniture = () => {
  const [level, setLevel] = useState<number | null>(2);
  return <FormFurnitureQuantity values={getFurnitureValues()} value={level} onChange={setLevel} />;
};

const Vehicles = () => {
  const [vehicle, setVehicle] = useState<VehicleSize | null>('small_van');
  return <FlowChooseVehicle values={VEHICLES.map((value) => ({ value }))} value={vehicle} onChange={setVehicle} />;
};

const Recap = () => {
  const { recapConfig } = useCommonRecap({ nb_jobbers: 2, nb_hours: 6.5 });
  const [recap] = recapConfig({
    titleKey: 'categories.3014.nbHours',
    hoursTitle: 'Durée du déménagement',
    rows: [
      { icon: 'surface-small', title: 'Volume à déménager', value: '~35m³' },
      { icon: 'route', title: 'Distance', value: '1274 km' },
      { icon: 'truck', title: 'Avec camion', value: 'Non' },
    ],
  });
  return recap!.View({ onGoToNextStep: () => {}, onGoBack: () => {} });
};

export const moving: Record<string, ReactNode> = {
  'Recap of a removal': <Recap />,
  FormFurnitureQuantity: <Furniture />,
  FlowChooseVehicle: <Vehicles />,
  HedgeTrimmingHelp: <HedgeTrimmingHelp onHours={() => {}} />,
};
