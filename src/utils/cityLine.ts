/** What is known of the line that names the town, as "Peoria, IL 61602". */
export function getCityLine(city?: string, state?: string, postalCode?: string): string {
  const town = [city, state].filter(Boolean).join(', ');
  return [town, postalCode].filter(Boolean).join(' ');
}
