/*
 * Shows the request to read aloud while its sound plays; only the sound hook gets `onComplete`, as
 * nothing here can be pressed.
 */
import { useT } from '../../../../typed'
import { useSoundAutoplay } from '../sounds/useSoundAutoplay'
import { AcuityInterludeMessage } from './AcuityInterludeMessage'

export function ReadLetters({ onComplete }: { onComplete(): void }) {
  const t = useT()
  useSoundAutoplay({ onComplete, sound: 'readLettersSound' })
  return <AcuityInterludeMessage message={t('eyecare:testFlow.readTheLettersOutLoud')} />
}
