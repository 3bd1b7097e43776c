import type { ReactNode } from 'react'
import type { Sx } from '../box/sx'
import { Icon } from '../icon/Icon'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import type { FontWeight } from '../tokens/fonts'
import { TextNextSafe } from '../typography/TextNext'

const shapes = {
  xs: { text: '$text200', borderRadius: '$px12', paddingHorizontal: '$px12', paddingVertical: '$px4' },
  sm: { text: '$text300', borderRadius: '$px16', paddingHorizontal: '$px16', paddingVertical: '$px8' },
} as const

export interface ButtonDropdownProps extends Omit<PressAreaProps, 'children'> {
  size?: keyof typeof shapes
  weight?: FontWeight
  /** The filter is applied. */
  active?: boolean
  hasBorder?: boolean
  children?: ReactNode
}

const row: Sx = { flexDirection: 'row', alignItems: 'center', gap: '$px12', maxWidth: '100%', borderWidth: 1 }
const greyed: Sx = { backgroundColor: '$grey50', borderColor: '$grey50', cursor: 'default' }

export function ButtonDropdown(props: ButtonDropdownProps) {
  const { size = 'sm', weight, active, hasBorder, sx, children, ...rest } = props
  const { text, ...shape } = shapes[size]
  const lively: Sx = {
    backgroundColor: active ? '$indigo50' : 'transparent',
    borderColor: hasBorder ? (active ? '$indigo50' : '$grey50') : 'transparent',
    hoverStyle: { borderColor: '$grey100', backgroundColor: '$grey0' },
    pressStyle: { borderColor: '$indigo50', backgroundColor: '$indigo50' },
  }
  return (
    <PressArea {...rest} sx={{ ...row, ...shape, ...(rest.disabled ? greyed : lively), ...sx }}>
      {({ hovered, pressed }) => {
        const color = rest.disabled ? '$grey400' : hovered || pressed || active ? '$indigo500' : '$grey800'
        return (
          <>
            <TextNextSafe size={text} weight={weight} color={color} sx={{ flexShrink: 1 }}>
              {children}
            </TextNextSafe>
            <Icon visual="ArrowDropdown" size="size16" color={color} />
          </>
        )
      }}
    </PressArea>
  )
}
