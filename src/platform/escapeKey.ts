/** Phones have a back button or a swipe instead. */
export const escapeKey = {
  subscribe(_onPress: () => void): () => void {
    return () => undefined;
  },
};
