/**
 * The screen that covers the app while it starts. In a browser, it is part of the page, so that it appears
 * before any script runs.
 */
export const launchScreen = {
  async keep() {},
  async hide() {
    document.getElementById('launch')?.remove();
  },
};
