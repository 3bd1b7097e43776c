import { useState, type ReactNode } from 'react'
import { Box } from '../box/Box'
import { Icon } from '../icon/Icon'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import { TextNext } from '../typography/TextNext'

export interface FilterTagProps extends Omit<PressAreaProps, 'children'> {
  onClose?: () => void
  children: ReactNode
}

const corner = { position: 'absolute', right: 6, padding: '$px2', borderRadius: '$px6' } as const

/** The chip of an applied filter. Its cross lies over it, as buttons don't nest; Backspace does the same. */
export function FilterTag({ onClose, children, sx, ...area }: FilterTagProps) {
  const [isHovered, setIsHovered] = useState(false)
  return (
    <Box sx={{ alignSelf: 'flex-start', justifyContent: 'center', maxWidth: '100%' }}>
      <PressArea
        {...area}
        onHoverIn={() => setIsHovered(true)}
        onHoverOut={() => setIsHovered(false)}
        onKeyDown={({ key }) => key === 'Backspace' && onClose?.()}
        sx={{
          justifyContent: 'center',
          paddingLeft: '$px12',
          paddingRight: 30,
          paddingVertical: '$px4',
          borderRadius: '$px12',
          backgroundColor: isHovered ? '$indigo100' : '$indigo50',
          ...sx,
        }}
      >
        <TextNext size="$text200" weight="medium" color={isHovered ? '$indigo700' : '$indigo500'}>
          {children}
        </TextNext>
        {!onClose && (
          <Box sx={corner}>
            <Icon visual="ArrowDropdown" size="size16" color="$indigo500" />
          </Box>
        )}
      </PressArea>
      {onClose && (
        <PressArea
          aria-label="Close"
          aria-hidden
          tabIndex={-1}
          onPress={() => onClose()}
          sx={{ ...corner, hoverStyle: { backgroundColor: '$indigo100' } }}
        >
          {({ hovered }) => (
            <Icon visual="Close" size="size16" color={hovered ? '$indigo700' : '$indigo500'} />
          )}
        </PressArea>
      )}
    </Box>
  )
}
