import { Icon } from '../icon/Icon'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import { useIsCondensed } from '../theme/useIsCondensed'
import { TextNext } from '../typography/TextNext'

interface OptionRowProps extends Pick<PressAreaProps, 'disabled' | 'onPress' | 'tabIndex' | 'ref'> {
  selected: boolean
  children: string
}

export function OptionRow({ selected, children, ...area }: OptionRowProps) {
  const isCondensed = useIsCondensed()
  const side = isCondensed ? '$px8' : '$px12'
  return (
    <PressArea
      {...area}
      role="option"
      aria-selected={selected}
      sx={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: side,
        minHeight: 44,
        paddingHorizontal: side,
        paddingVertical: isCondensed ? '$px6' : '$px8',
        borderRadius: side,
        outlineOffset: -2,
        cursor: area.disabled ? 'not-allowed' : 'pointer',
        hoverStyle: { backgroundColor: '$grey50' },
        focusStyle: { backgroundColor: '$grey50' },
        pressStyle: { backgroundColor: selected ? 'transparent' : '$grey50' },
      }}
    >
      {({ pressed }) => {
        const accent = pressed ? '$indigo700' : '$indigo500'
        const enabledColor = selected ? accent : '$grey800'
        return (
          <>
            <TextNext
              size={isCondensed ? '$text200' : '$text300'}
              color={area.disabled ? '$grey600' : enabledColor}
              sx={{ flex: 1 }}
            >
              {children}
            </TextNext>
            <Icon
              visual="CheckAlt"
              size={isCondensed ? 'size20' : 'size24'}
              color={area.disabled ? '$grey400' : accent}
              sx={{ opacity: selected || pressed ? 1 : 0 }}
            />
          </>
        )
      }}
    </PressArea>
  )
}
