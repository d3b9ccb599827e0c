/** The phone shows the app once. */
export const inOneWindow = <Result>(_name: string, work: () => Promise<Result>): Promise<Result> =>
  work();
