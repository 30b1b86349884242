/** Takes the rooms' text "adults=2;1&ages=4,7;" apart. */
export function adaptWydexTravellersSearchParameters(travellers: string): {
  adults?: string;
  childrenAges?: string;
} {
  const [adults, childrenAges] = travellers.split('&').map((part) => part.split('=')[1]);
  return { adults, childrenAges };
}
