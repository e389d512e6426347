/** Gets the home screen ready while the PIN is typed. Should its script not come now, it comes with home. */
export const prepareHome = (): Promise<void> =>
  import('./prepareHome').then(home => home.prepareHome()).catch(() => {});
