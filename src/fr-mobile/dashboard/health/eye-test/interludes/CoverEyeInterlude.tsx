import type { Eye } from '@/api-sdk/fr/eyecare'
import { useT } from '../../../../typed'
import { useSoundAutoplay } from '../sounds/useSoundAutoplay'
import { AcuityInterludeMessage } from './AcuityInterludeMessage'

export function CoverEyeInterlude({ side, onComplete }: { side: Eye; onComplete(): void }) {
  const t = useT()
  const isLeft = side === 'left'
  useSoundAutoplay({ onComplete, sound: isLeft ? 'coverLeftEyeSound' : 'coverRightEyeSound' })
  return (
    <AcuityInterludeMessage
      message={t(isLeft ? 'eyecare:testFlow.coverLeft' : 'eyecare:testFlow.coverRight')}
      leftEyeCovered={isLeft}
      rightEyeCovered={!isLeft}
      animatedCover
    />
  )
}
