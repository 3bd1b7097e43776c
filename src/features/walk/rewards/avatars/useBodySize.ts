import { useWindowDimensions } from 'react-native'

const LARGEST = 244

/** The side of an avatar at full length, where the member chooses one: its neighbours show too. */
export const useBodySize = () => Math.min(useWindowDimensions().width * 0.56, LARGEST)
