/*
 * Calls the member back with a picture and a sound, and leaves `onComplete` to the sound hook.
 */
import { Box, TumbitExpressionLove } from '@/design-system'
import { useT } from '../../../../typed'
import { useSoundAutoplay } from '../sounds/useSoundAutoplay'
import { Interlude } from './Interlude'

export function ReturnToPhone({ onComplete }: { onComplete(): void }) {
  const t = useT()
  // One text serves twice, as the interlude's words and as the picture's accessible name.
  const words = t('eyecare:testFlow.returnToPhone')
  useSoundAutoplay({ onComplete, sound: 'finishedTestSound' })
  return (
    <Interlude words={words} backgroundColor="action50">
      <Box role="img" aria-label={words}>
        <TumbitExpressionLove width={310} height={220} />
      </Box>
    </Interlude>
  )
}
