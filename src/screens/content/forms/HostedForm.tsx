export interface HostedFormProps {
  formId: string;
  title: string;
  /** What the form is opened with, as an encoded query. */
  query: string;
  scrolling: string;
}

/** The phone shows no forms of the form service: the site's page opens in its browser. */
export function HostedForm(_props: HostedFormProps) {
  return null;
}
