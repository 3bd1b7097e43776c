import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { Box, Screen } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { EyewearCliponToggle } from './EyewearCliponToggle'

interface Props {
  frame: EyewearFrame | undefined
  value: boolean
  onChange(value: boolean): void
}

/** Stands at the foot of the try-on, for a frame that takes a clip-on. */
export function EyewearVTOClipOnAction({ frame, value, onChange }: Props) {
  const { trackEvent } = useTracking()
  if (!frame?.clipOnAvailable) return null

  function change(isOn: boolean) {
    const name = isOn ? 'eyewear_activate_clipon' : 'eyewear_deactivate_clipon'
    trackEvent({ name: 'button_clicked', properties: { name, content: frame?.code } })
    onChange(isOn)
  }
  return (
    <Screen.FixedActionArea noShadow>
      <Box sx={{ alignItems: 'center' }}>
        <EyewearCliponToggle value={value} onChange={change} />
      </Box>
    </Screen.FixedActionArea>
  )
}
