/*
 * Shows a bottom sheet with three numbered instructions and a button to carry on without the
 * camera's measurement. It holds no state: the caller decides whether it is visible and acts on
 * closing and submitting.
 */
import { BottomSheet, Button, Emoji, Text, VStack, Box } from '@/design-system'
import { useT } from '../../../../typed'

/**
 * Each pair holds an emoji and the last part of a text key. The order here is the order on the
 * sheet.
 */
const instructions = [
  ['1️⃣', 'firstInstruction'],
  ['2️⃣', 'secondInstruction'],
  ['3️⃣', 'thirdInstruction'],
] as const

interface Props {
  isVisible: boolean
  onClose(): void
  /**
   * Doesn't hide the sheet by itself, so the caller has to set `isVisible` to false too.
   */
  onSubmit(): void
}

/** How to go on when the camera doesn't measure well. */
export function AcuityManualDistanceModal({ isVisible, onClose, onSubmit }: Props) {
  const t = useT()
  return (
    <BottomSheet.Modal
      visible={isVisible}
      title={t('eyecare:setupDistanceAutomatic.manualModeModal.heading')}
      closeButton="close"
      onClose={onClose}
    >
      <VStack gap="$px16">
        {instructions.map(([emoji, key]) => (
          <Box key={key} sx={{ flexDirection: 'row', alignItems: 'center', gap: '$px12' }}>
            <Emoji visual={emoji} size="size32" />
            <Text sx={{ flex: 1 }}>{t(`eyecare:setupDistanceAutomatic.manualModeModal.${key}`)}</Text>
          </Box>
        ))}
      </VStack>
      <BottomSheet.Actions>
        <Button size="lg" onPress={onSubmit}>
          {t('eyecare:setupDistanceAutomatic.manualModeModal.button')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
