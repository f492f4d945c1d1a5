export interface ActionSheet {
  title?: string;
  options: string[];
  /** The option that does nothing; leaving the sheet chooses it. */
  cancelIndex: number;
  /** Drawn in red. */
  destructiveIndex?: number;
}
