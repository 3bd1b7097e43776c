import { Platform, type ViewStyle } from 'react-native'

const property = Platform.OS === 'web' ? 'backgroundImage' : 'experimental_backgroundImage'

/** A gradient as CSS writes it, such as "linear-gradient(#fff, #000)". */
export const gradientStyle = (gradient: string) => ({ [property]: gradient }) as ViewStyle
