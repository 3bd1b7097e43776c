import { Icon, Motion } from '@/design-system'

/** Tells from across the room that the phone listens. */
export const AudioRecordAnimation = () => (
  <Motion.Pulse minValue={1} maxValue={1}>
    <Icon visual="Mic" size="size60" color="action500" />
  </Motion.Pulse>
)
