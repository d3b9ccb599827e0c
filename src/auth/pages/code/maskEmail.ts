/** The address with most of its name hidden: "collector@velmor.test" becomes "c***r@velmor.test". */
export function maskEmail(email: string): string {
  const [name = '', domain = ' '] = email.split('@');
  const last = name.length > 2 ? name.slice(-1) : '';
  return `${name.slice(0, 1)}***${last}@${domain}`;
}
