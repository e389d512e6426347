/** The launch screen. In a browser, the page itself shows it over the app, before any script runs. */
export const launchScreen = {
  async keep() {},
  async hide() {
    document.getElementById('launch')?.remove();
  },
};
