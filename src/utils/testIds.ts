/** The form in which test ids reach controls: "Place_Bid 12" becomes "place-bid-12". */
export function formatTestId(id: string): string {
  return id.replace(/[\s_]/g, '-').toLowerCase();
}
