/*
 * Shows the request to say the direction while its sound plays; `onComplete` is handed to the
 * sound hook alone.
 */
import { useT } from '../../../../typed'
import { useSoundAutoplay } from '../sounds/useSoundAutoplay'
import { AcuityInterludeMessage } from './AcuityInterludeMessage'

export function SayDirection({ onComplete }: { onComplete(): void }) {
  const t = useT()
  useSoundAutoplay({ onComplete, sound: 'sayDirectionSound' })
  return <AcuityInterludeMessage message={t('eyecare:testFlow.sayDirection')} />
}
