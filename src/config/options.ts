/** One choice of a filter, a sort order or a picker: what it says and what it stands for. */
export interface FilterOption {
  title: string;
  value: string;
}
