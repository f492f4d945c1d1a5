import type { InitialValues } from './initialValues';
import type { FormRow } from './rows/useRowForm';
import type { DrawnForm } from './steps/useFormSteps';

export interface FormGiven {
  initialValues: InitialValues;
  version: number;
}

export interface OwnForm {
  version: number;
  /** For questions that no row can say. Called at every draw, as long as the request is open. */
  useForm: (given: FormGiven) => DrawnForm;
}

export type CategoryForm = FormRow | OwnForm;

/** By category id. */
export type CategoryForms = Record<number, CategoryForm>;
