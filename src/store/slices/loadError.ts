/** What a result record holds in place of its data, or beside it, when its load failed. */
export interface LoadError {
  showError?: boolean;
  errorMessage?: string;
}

export function failed(details?: { errorMessage?: string }): LoadError {
  return { showError: true, errorMessage: details?.errorMessage };
}
