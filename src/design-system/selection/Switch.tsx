import { Switch as PlatformSwitch, View } from 'react-native'
import { switchColors, type SwitchMarkProps, type SwitchProps } from './switchProps'

export function Switch({ value = false, onChange, ...rest }: SwitchProps) {
  return <PlatformSwitch {...switchColors} {...rest} value={value} onValueChange={onChange} />
}

/** The drawing alone, for a row that is itself the switch. */
export function SwitchMark(props: SwitchMarkProps) {
  return (
    <View aria-hidden style={{ pointerEvents: 'none' }}>
      <Switch {...props} />
    </View>
  )
}
