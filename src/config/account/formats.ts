/** Masks of dates that the user types. The brackets keep the slashes as they are. */
export const OrvTextFormat = { DOB: 'MM[/]DD[/]YYYY' } as const;
