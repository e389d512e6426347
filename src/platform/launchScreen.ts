/** The page draws the launch screen itself, over the app, before any script runs. */
export const launchScreen = {
  async keep() {},
  async hide() {
    document.getElementById('launch')?.remove();
  },
};
