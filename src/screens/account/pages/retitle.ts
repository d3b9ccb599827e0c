import type { FilterOption } from '../../../config/options';

/** The same options, one of them under another title. The shared tables stay as they are. */
export function retitle(options: FilterOption[], from: string, to: string): FilterOption[] {
  return options.map((option) => (option.title === from ? { ...option, title: to } : option));
}
