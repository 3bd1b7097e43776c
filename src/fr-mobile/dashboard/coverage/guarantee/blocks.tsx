import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { Alert, Button, Emoji, ServiceButton, Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useCanAddOption } from '../../../policy/useCanAddOption'
import { useOpen, useT } from '../../../typed'
import { getAlternativeMedicineCategory } from '../categories/categories'
import { useGuaranteesQuery, useMyCoverage } from '../../../policy/useMyCoverage'
import { findGuarantee, optionGainOf } from './guaranteeRules'

interface Props {
  healthGuarantee: HealthGuaranteeV2
}

export function KivoLink({ healthGuarantee: { kivoLink } }: Props) {
  const onPress = useOpen()('KivoMap', { tag: kivoLink?.filterTag })
  if (!kivoLink) return null
  return (
    <ServiceButton
      icon="MapLocation"
      iconGradient="yellow-to-orange"
      title={kivoLink.linkText}
      subtitle={kivoLink.subtitle}
      onPress={onPress}
    />
  )
}

export function AlternativeMedicineAlert({
  alternativeMedicineGuarantees,
}: {
  alternativeMedicineGuarantees: HealthGuaranteeV2[]
}) {
  const t = useT()
  const openCategory = useOpen()('CoverageCategoryDetailV2', {
    coverageCategory: getAlternativeMedicineCategory(alternativeMedicineGuarantees, t),
    coverageCategoryItems: alternativeMedicineGuarantees,
    alternativeMedicineGuarantees,
  })
  return (
    <Alert variant="informative" icon={null}>
      <Text color="grey800">
        {t('coverageTable:healthGuaranteeDetail.alternativeMedicineAlert.content')}{' '}
        <InlineLink onPress={openCategory}>
          {t('coverageTable:healthGuaranteeDetail.alternativeMedicineAlert.link')}
        </InlineLink>
      </Text>
    </Alert>
  )
}

export function RemainingFreeTherapySessionAlert({
  remainingCount,
  onClose,
}: {
  remainingCount: number
  onClose(): void
}) {
  const t = useT()
  const { trackEvent } = useTracking()
  const openBooking = useOpen()('BookingEntrypoint', { sessionType: TherapistBookingSessionType.Therapy })

  function book() {
    trackEvent({ name: 'banner_clicked', properties: { name: 'remaining_free_therapy_session' } })
    openBooking()
  }

  return (
    <Alert
      variant="warning"
      icon={<Emoji visual="⚠️" />}
      title={t('coverageTable:healthGuaranteeDetail.remainingFreeTherapySessionAlert.title')}
      description={t('coverageTable:healthGuaranteeDetail.remainingFreeTherapySessionAlert.paragraph', {
        number: remainingCount,
        count: remainingCount,
      })}
      onClose={onClose}
    >
      <Button size="sm" variant="secondary" onPress={book}>
        {t('coverageTable:healthGuaranteeDetail.remainingFreeTherapySessionAlert.buttonTitle')}
      </Button>
    </Alert>
  )
}

/** What the option would pay, for a member who could take it and hasn't. */
export function OptionLine({ healthGuarantee }: Props) {
  const t = useT()
  const subscribe = useOpen()('SubscribeOption')
  const { bundleVersion } = useMyCoverage()
  const { data } = useGuaranteesQuery({
    bundleVersion: useCanAddOption() ? bundleVersion : undefined,
    option: 1,
  })
  const optionHealthGuarantee = findGuarantee(data?.renderedGuaranteesV2, healthGuarantee.shortCode)
  const amount = optionHealthGuarantee && optionGainOf(healthGuarantee, optionHealthGuarantee)
  if (!amount) return null
  return (
    <Text size="size14" color="grey700">
      {t('coverageTable:healthGuaranteeDetail.views.global.option.text', { amount })}{' '}
      <InlineLink onPress={subscribe}>
        {t('coverageTable:healthGuaranteeDetail.views.global.option.link')}
      </InlineLink>
    </Text>
  )
}
