/*
 * Draws a button that asks to jump in the sound. The sign of `offset` chooses the label and its
 * absolute value fills in the seconds, so -10 is read out as back by 10.
 */
import { Icon, PressArea, type Sx } from '@/design-system'
import { useT } from '../typed'

const area: Sx = { padding: '$px4', borderRadius: '$px16', outlineColor: 'white' }

/** `offset` is in seconds: below zero it goes back. */
export function SeekRelativeButton({ offset, onPress }: { offset: number; onPress(): void }) {
  const t = useT()
  return (
    <PressArea
      aria-label={t(offset < 0 ? 'player:back' : 'player:forward', { seconds: Math.abs(offset) })}
      onPress={onPress}
      sx={area}
    >
      <Icon visual={offset === 10 ? 'Forward10' : 'Back10'} size="size40" color="white" />
    </PressArea>
  )
}
