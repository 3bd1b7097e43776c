import type { GestureResponderEvent } from 'react-native'
import {
  SelectOptionItem as AppSelectOptionItem,
  type SelectOptionItemProps as AppProps,
} from '../../list/SelectOptionItem'
import { shadows } from '../../tokens/shadows'
import { Decor, type DecorProps } from '../pictures/Decor'

export interface SelectOptionItemProps extends Pick<
  AppProps,
  'title' | 'subtitle' | 'hideCaret' | 'progress' | 'disabled' | 'centeredText' | 'style' | 'testID'
> {
  decorProps?: DecorProps
  onClick?: (event: GestureResponderEvent) => void
}

/** A disabled card greys its icon, and fades any other picture. */
const asAppDecor = (decor: DecorProps): AppProps['decorProps'] =>
  decor.type === 'icon' ? decor : { type: 'custom', component: <Decor {...decor} /> }

/** One choice among several, as a card that rises under the pointer. */
export const SelectOptionItem = ({ decorProps, onClick, ...rest }: SelectOptionItemProps) => (
  <AppSelectOptionItem
    {...rest}
    decorProps={decorProps && asAppDecor(decorProps)}
    onPress={onClick}
    sx={rest.disabled ? { boxShadow: 'none' } : { hoverStyle: { ...shadows.md, scale: 1.01 } }}
  />
)
