import { Icon, Motion } from '@/design-system'
import { useT } from '../../../../typed'

/** Tells from across the room that the phone listens. */
export function AudioRecordAnimation() {
  const t = useT()
  return (
    <Motion.Pulse minValue={1} maxValue={1}>
      <Icon visual="Mic" size="size60" color="action500" aria-label={t('eyecare:testFlow.listening')} />
    </Motion.Pulse>
  )
}
