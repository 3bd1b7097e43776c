import { Box, PressArea, Text } from '@/design-system'
import { LabeledValueBox } from '../screens/LabeledValueBox'
import { useT } from './typed'

export interface InfoRowProps {
  label: string
  value: string
  editLabel?: string
  /** With it the whole row can be pressed, and says so. */
  onPressEdit?(): void
}

const spacing = { paddingVertical: '$px12' } as const

export function InfoRow({ label, value, editLabel, onPressEdit }: InfoRowProps) {
  const t = useT()
  if (!onPressEdit)
    return (
      <Box sx={spacing}>
        <LabeledValueBox label={label} value={value} />
      </Box>
    )
  const marker = (
    <Text size="size14" weight="medium" color="action500">
      {editLabel ?? t('userProfile:profile.personalInfo.view.edit')}
    </Text>
  )
  return (
    <PressArea sx={spacing} onPress={() => onPressEdit()}>
      <LabeledValueBox label={label} value={value} RightElement={marker} />
    </PressArea>
  )
}
