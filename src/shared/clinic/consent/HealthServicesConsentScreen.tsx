import { useRef } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Box, Button, Screen, VStack } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { BaseHeader, HEADER_HEIGHT, type FloatingItem } from '@/shared/common-mobile/header-art/BaseHeader'
import { floatingImages as images } from '@/shared/common-mobile/header-art/floatingImages'
import { placeInWindow, toWindowY } from '@/shared/common-mobile/header-art/toWindow'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type ClinicScreen } from '../typed'
import { ConsentTerms } from './ConsentTerms'
import { reportTo, useConsentCaller } from './results'
import { useClinicConsent } from './useConsents'
import { useConsentsByTheWay } from './useConsentsByTheWay'

const DESIGN: FloatingItem[] = [
  { image: images.landing_pacifier, left: 227, top: 52 },
  { image: images.landing_heart, left: 25, top: 102 },
  { image: images.landing_carrot, left: 276, top: 240, layer: 'belowMask' },
  { image: images.landing_moon, left: 118, top: 134 },
  { image: images.landing_lotus, left: 305, top: 112 },
  { image: images.dumbbell, left: -35, top: 245, rotation: '-31.49deg' },
]

/** It never closes itself: the caller hears the result and moves on. */
export default function HealthServicesConsentScreen({
  navigation,
  route,
}: ClinicScreen<'HealthServicesConsent'>) {
  const { canSkip = false, callerId } = route.params
  const t = useT()
  const { top } = useSafeAreaInsets()
  const { trackEvent } = useTracking()
  const { clinicConsent } = useClinicConsent()
  const { isRefused, services, terms, give } = useConsentsByTheWay({
    includesClinic: route.params.showClinic === true,
  })
  const { guard, isSending } = useSendGuard()

  // A refusal changes `services`, and whoever looks at their choices again wants to see all of them.
  const asked = useRef(services)
  // The detailed sheet has stored what it reports.
  const ownId = useConsentCaller((result, id) => {
    if (result.hasGivenConsentForPrevention) reportTo(callerId, result)
    else
      navigation.navigate('HealthServicesConsentDismissValidationModal', {
        services: asked.current,
        callerId: id,
      })
  })
  function openDetails() {
    asked.current = services
    navigation.navigate('HealthServicesConsentModal', { services, callerId: ownId })
  }

  async function accept() {
    if (isRefused) return openDetails()
    if (!(await give()) || !navigation.isFocused()) return
    reportTo(callerId, {
      hasGivenConsentForPrevention: true,
      hasGivenConsentForClinic: services.includes('clinic') || clinicConsent,
    })
  }

  function postpone() {
    trackEvent({ name: 'button_clicked', properties: { name: 'skip_health_services_setup' } })
    navigation.navigate('HealthServicesConsentReminderModal', { callerId })
  }

  return (
    <Screen.Container backgroundColor="white">
      <BaseHeader
        gradientVariant="pink-to-orange-fullscreen"
        tumbit="look_up"
        hasRays
        floatingItems={placeInWindow(DESIGN, top)}
      />
      <Screen.Nav
        backgroundColor="transparent"
        leftItem={!canSkip && <Screen.BackButton />}
        rightItem={
          canSkip && (
            <Screen.NavButton
              text={t('consent:healthServicesConsentRevamp.later')}
              color="grey900"
              disabled={isSending}
              onPress={postpone}
            />
          )
        }
      />
      <Screen.ScrollView edges={[]}>
        <Box sx={{ height: toWindowY(HEADER_HEIGHT) - top }} />
        <Box sx={{ backgroundColor: 'white' }}>
          <Screen.Title
            centered
            title={t('consent:healthServicesConsentRevamp.title')}
            subtitle={t('consent:healthServicesConsentRevamp.description')}
          />
        </Box>
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px12">
          <Button size="lg" progress={isSending} onPress={() => guard(accept)}>
            {t('consent:healthServicesConsentRevamp.cta')}
          </Button>
          {terms && (
            <ConsentTerms
              textKey={`consent:healthServicesConsentRevamp.tos.${terms}`}
              onOpenDetails={openDetails}
            />
          )}
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
