import type { SwitchProps as PlatformSwitchProps } from 'react-native'
import { colors } from '../tokens/colors'

/** A switch has no words of its own: give it an `aria-label`. */
export interface SwitchProps extends Omit<PlatformSwitchProps, 'onChange' | 'onValueChange'> {
  onChange?: (value: boolean) => void
}

export type SwitchMarkProps = Pick<SwitchProps, 'value' | 'disabled' | 'thumbColor' | 'trackColor'>

export const switchColors = {
  thumbColor: colors.white,
  trackColor: { false: colors.grey200, true: colors.action500 },
  ios_backgroundColor: colors.grey200,
}
