import { Input, ListField, ListStepper, Slider, Stepper } from '@tornelo/tornelo-ui';
import { AddressSelector } from './AddressSelector';
import { BigBudgetEstimation } from './BigBudgetEstimation';
import { ChildSelector } from './ChildSelector';
import { DateSelector } from './DateSelector';
import { FormHourlyRate } from './FormHourlyRate';
import { FormInfosModal } from './FormInfosModal';
import { FormRegisterOptin } from './FormRegisterOptin';
import { FormSelectJobber } from './FormSelectJobber';
import { HourSelector } from './HourSelector';
import { ListCheckboxSelector } from './ListCheckboxSelector';
import { ListRadioSelector } from './ListRadioSelector';
import { MultipleButtonSelector } from './MultipleButtonSelector';
import { MultipleDateSelector } from './MultipleDateSelector';
import { PhotosSelector } from './PhotosSelector';
import { Separator } from './Separator';
import { Text } from './Text';
import { TextMultiline } from './TextMultiline';
import { Title } from './Title';
import { TitleReset } from './TitleReset';

export { CardJobberOffer } from '../../components/CardJobberOffer';
export { MainCategories } from '../../components/MainCategories';
export { MenuHeader } from '../../components/MenuHeader';
export { SearchBar } from '../../components/SearchBar';
export { ReinsuranceCarousel } from '../ReinsuranceCarousel';
export { FormFurnitureQuantity } from './FormFurnitureQuantity';
export { FormStartEndHours } from './FormStartEndHours';
export { FormTruckLottie } from './FormTruckLottie';
export { RemovalFurnitureQuantityLarge } from './RemovalFurnitureQuantityLarge';
export { RemunerationGauge } from './RemunerationGauge';
export { SelectableItem } from './SelectableItem';
export { DateSelector, MultipleButtonSelector, PhotosSelector, Separator };

/** The component that asks for each kind of answer. */
export const ComponentsLibrary = {
  stepper: ListStepper,
  field: ListField,
  jobber: ListField,
  bigEstimation: BigBudgetEstimation,
  slider: Slider,
  buttonSelector: MultipleButtonSelector,
  date: DateSelector,
  mutipleDate: MultipleDateSelector,
  hour: HourSelector,
  reset: TitleReset,
  title: Title,
  text: Text,
  description: TextMultiline,
  photos: PhotosSelector,
  listRadio: ListRadioSelector,
  listCheckbox: ListCheckboxSelector,
  fromTo: AddressSelector,
  separator: Separator,
  child: ChildSelector,
  stepperLarge: Stepper.Large,
  hourlyRate: FormHourlyRate,
  selectJobber: FormSelectJobber,
  password: Input.Password,
  optin: FormRegisterOptin,
  formInfosModal: FormInfosModal,
};
