import type { InitialValues } from './initialValues';
import type { FormRow } from './rows/useRowForm';
import type { DrawnForm } from './steps/useFormSteps';

export interface FormGiven {
  initialValues: InitialValues;
  version: number;
}

export interface OwnForm {
  version: number;
  /** For forms that a row can't describe. It is a hook, called at every render. */
  useForm: (given: FormGiven) => DrawnForm;
}

export type CategoryForm = FormRow | OwnForm;

/** By category id. */
export type CategoryForms = Record<number, CategoryForm>;
