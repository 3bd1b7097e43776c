import { useEffect, useState, type ReactNode } from 'react'
import { BaseText, Box, Card, HStack, useReducedMotion } from '@/design-system'
import { useInterval } from '@/foundation/hooks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../typed'
import { DoctorAvatarGroup } from './DoctorAvatarGroup'

const VERSION_MS = 2000

interface Props {
  /** Shown unless there are versions. */
  title?: string
  subtitle: string
  /** How the title can end. They take turns, and with reduced motion the first one stays. */
  titleVersions?: readonly { title: ReactNode }[]
  onPress(): void
}

/** A card that leads to the doctors. Its words keep their size, so that no turn moves what lies below. */
export function DynamicButton({ title, subtitle, titleVersions, onPress }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const isStill = useReducedMotion()
  const [turn, setTurn] = useState(0)
  useInterval(() => setTurn(turn + 1), titleVersions && !isStill ? VERSION_MS : null)
  useEffect(
    () => trackEvent({ name: 'button_viewed', properties: { name: 'kivo_clinic_dynamic_cta' } }),
    [trackEvent],
  )

  return (
    <Card onPress={onPress}>
      <HStack gap="$px12" sx={{ alignItems: 'center' }}>
        <Box sx={{ flex: 1 }}>
          <BaseText weight="medium" allowFontScaling={false}>
            {titleVersions ? (
              <>
                {t('app:homeScreen.dynamicButton.titleFirstPart')}{' '}
                {titleVersions[turn % titleVersions.length]?.title}
              </>
            ) : (
              title
            )}
          </BaseText>
          <BaseText color="grey700" allowFontScaling={false}>
            {subtitle}
          </BaseText>
        </Box>
        <DoctorAvatarGroup />
      </HStack>
    </Card>
  )
}
