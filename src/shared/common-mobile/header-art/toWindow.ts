import { Dimensions } from 'react-native'

// Header art is designed on a frame of this size.
const DESIGN = { width: 375, height: 812 }

export const toWindowX = (x: number) => (x * Dimensions.get('window').width) / DESIGN.width
export const toWindowY = (y: number) => (y * Dimensions.get('window').height) / DESIGN.height
