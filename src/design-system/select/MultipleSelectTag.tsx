import { Icon } from '../icon/Icon'
import { PressArea } from '../press/PressArea'
import { useIsCondensed } from '../theme/useIsCondensed'
import { TextNext } from '../typography/TextNext'

interface MultipleSelectTagProps {
  onClose: () => void
  disabled?: boolean
  children: string
}

/** One chosen option inside the field. A screen reader skips its cross and takes the option off in the list. */
export function MultipleSelectTag({ onClose, disabled, children }: MultipleSelectTagProps) {
  const isCondensed = useIsCondensed()
  const side = isCondensed ? 8 : 12
  const gap = isCondensed ? 2 : 4
  return (
    <PressArea
      role={null}
      tabIndex={-1}
      // Keeps the press from the field, which would open the list.
      onPress={() => {}}
      onKeyDown={({ key }) => !disabled && (key === 'Backspace' || key === 'Delete') && onClose()}
      sx={{
        flexDirection: 'row',
        alignItems: 'center',
        gap,
        maxWidth: '100%',
        paddingLeft: side,
        paddingRight: disabled ? side : side - gap,
        paddingVertical: gap,
        borderRadius: side,
        backgroundColor: '$grey50',
        cursor: 'auto',
      }}
    >
      <TextNext
        aria-disabled={disabled}
        size={isCondensed ? '$text100' : '$text200'}
        color={disabled ? '$grey600' : '$grey800'}
        sx={{ flexShrink: 1 }}
      >
        {children}
      </TextNext>
      {!disabled && (
        <PressArea
          aria-label="Close"
          aria-hidden
          tabIndex={-1}
          onPress={onClose}
          sx={{
            padding: '$px2',
            marginRight: -2,
            borderRadius: '$px6',
            hoverStyle: { backgroundColor: '$grey100' },
          }}
        >
          <Icon visual="Close" size={isCondensed ? 'size12' : 'size16'} color="$grey800" />
        </PressArea>
      )}
    </PressArea>
  )
}
