import { Box } from '../box/Box'
import { Icon } from '../icon/Icon'
import type { IconName } from '../icon/glyphs'
import { BaseText } from '../typography/BaseText'
import { useHasLargeLetters } from '../typography/useHasLargeLetters'
import { getInputStyle, type InputState } from './getInputStyle'

interface FieldValueProps extends InputState {
  text?: string
  placeholder?: string
  icon?: IconName
}

/** What a field shows whose value is picked and not typed. The control around it speaks for it. */
export function FieldValue({ text, placeholder, icon, ...state }: FieldValueProps) {
  const { color, placeholderColor } = getInputStyle(state)
  return (
    <Box
      aria-hidden
      aria-disabled={state.disabled}
      sx={{ flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 11 }}
    >
      <BaseText
        numberOfLines={useHasLargeLetters() ? undefined : 1}
        color={text === undefined ? placeholderColor : color}
        sx={{ flex: 1 }}
      >
        {text ?? placeholder}
      </BaseText>
      <Icon visual={icon} size="size20" variant={state.disabled ? 'grey400' : 'secondary'} />
    </Box>
  )
}
