import type { ReactNode } from 'react'
import { Pressable, type GestureResponderEvent } from 'react-native'
import { useSx, type Sx } from '../box/sx'
import { getInputStyle, type InputState } from '../fields/getInputStyle'
import { useThemeConfig } from '../theme/OndrelProvider'
import { useIsCondensed } from '../theme/useIsCondensed'
import { resolveColor } from '../tokens/resolveColor'

interface FieldBoxProps extends InputState {
  focused: boolean
  cursor: Sx['cursor']
  onPress?: (event: GestureResponderEvent) => void
  children: ReactNode
}

/** The outline of a field and its halo. It only widens the target: the control inside has the role and the focus. */
export function FieldBox({ focused, cursor, onPress, children, ...state }: FieldBoxProps) {
  const { Input } = useThemeConfig().components
  const isCondensed = useIsCondensed()
  const halo = `0px 0px 0px ${Input.focusedHaloWidth}px ${resolveColor(Input.focusedHaloColor)}`
  const style = useSx({
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: isCondensed ? 36 : 48,
    paddingHorizontal: isCondensed ? '$px12' : '$px16',
    borderRadius: isCondensed ? 12 : 16,
    borderCurve: 'continuous',
    borderWidth: 1,
    borderColor: focused ? Input.focusedOutlineColor : getInputStyle(state).borderColor,
    boxShadow: focused ? halo : undefined,
    backgroundColor: 'white',
    cursor: state.disabled ? 'not-allowed' : cursor,
  })
  return (
    <Pressable accessible={false} focusable={false} tabIndex={-1} style={style} onPress={onPress}>
      {children}
    </Pressable>
  )
}
