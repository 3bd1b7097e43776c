import { useWindowDimensions } from 'react-native'

/** A card then takes less room, so that it shows whole. */
export const useIsSmallScreen = () => useWindowDimensions().height < 812
