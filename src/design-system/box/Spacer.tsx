import { View } from 'react-native'
import { baseNumber } from '../tokens/sizes'
import { getTokenValue, type Space } from '../tokens/tokens'

export interface SpacerProps {
  size?: Space
  /** The length in multiples of `baseNumber`, in place of `size`. */
  units?: number
  horizontal?: boolean
}

export function Spacer({ size = baseNumber, units, horizontal }: SpacerProps) {
  const length = units === undefined ? getTokenValue(size) : units * baseNumber
  return <View style={horizontal ? { width: length } : { height: length }} />
}
