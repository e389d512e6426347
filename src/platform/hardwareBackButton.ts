/** Android's own key or gesture for going back. A browser goes back by itself. */
export const hardwareBackButton = {
  /** The listener tells whether it has answered the press; if nobody does, the app closes. */
  subscribe(_onPress: () => boolean): () => void {
    return () => {};
  },
};
