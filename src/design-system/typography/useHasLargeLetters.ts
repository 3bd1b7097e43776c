import { useWindowDimensions } from 'react-native'

/** From here on, what stands side by side is better read one under the other. */
export const useHasLargeLetters = () => useWindowDimensions().fontScale >= 1.5
