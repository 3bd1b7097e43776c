import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Button, EmptyPlaceholder, HeadingNext, Screen, Text, VStack } from '@/design-system'
import { HomeTumbitFace } from '@/shared/common-mobile/home/HomeTumbitFace'
import { CoverageBanner } from '../../member/CoverageBanner'
import { useEnrollmentTypes } from '../../member/enrollments'
import { Unsent } from '../../member/Unsent'
import { DummySearchInput } from '../../screens/DummySearchInput'
import { TopNavigationItems } from '../../screens/TopNavigationItems'
import { useOpen, useT } from '../../typed'
import { resetFilters } from '../doctors/filters/useDoctorSearchFilters'
import {
  GENERAL_MEDICINE_CODE,
  PHYSIOTHERAPY_CODE,
  PSYCHOLOGY,
  URGENT_CARE_CODE,
} from '../doctors/specialties/specialties'
import { SpecialtiesGrid } from '../doctors/specialties/SpecialtiesGrid'
import { UpcomingAppointments } from './UpcomingAppointments'

const SHORTCUTS = [URGENT_CARE_CODE, PSYCHOLOGY, PHYSIOTHERAPY_CODE, GENERAL_MEDICINE_CODE]

/** Each search from the tab starts afresh. The reset waits until the results that are closing are out of sight. */
function useResetFiltersOnFocus() {
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(resetFilters, 500)
      return () => clearTimeout(timer)
    }, []),
  )
}

export default function AppointmentsScreen() {
  const t = useT()
  const open = useOpen()
  const { top } = useSafeAreaInsets()
  const openAuthorizations = open('Authorizations')
  // Once the cover has ended, only the appointments are left, and what was never sent.
  const isInsured = useEnrollmentTypes().includes('kivo_tirvela')
  useResetFiltersOnFocus()

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="pink-to-blue-header" animated height={top + 140} animateOnScroll={false} />
      <Screen.Nav
        title={t('app:tabIconLabelHealth')}
        alwaysShowTitle
        leftItem={<HomeTumbitFace style={{ backgroundColor: 'transparent' }} />}
        rightItem={<TopNavigationItems />}
        banner={<CoverageBanner />}
      />
      <Screen.ScrollView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
        <VStack gap="$px24" sx={{ padding: '$px16' }}>
          <Unsent kind="authorisation" load={() => import('../authorisations/UnsentAuthorisations')} />
          {/* This tab comes first: who was cut short while sending would think that the claim has gone. */}
          <Unsent kind="claim" load={() => import('../claims/UnsentClaims')} />
          {isInsured && (
            <>
              <DummySearchInput
                placeholder={t('app:doctorSearchPlaceholder')}
                onPress={open('MedicalNetworkSearch')}
              />
              <SpecialtiesGrid codes={SHORTCUTS} />
              <VStack gap="$px8" sx={{ alignItems: 'center' }}>
                <Text size="size14" color="grey700" textAlign="center">
                  {t('app:authorization.appointmentsPrompt.description')}
                </Text>
                <Button variant="secondary" size="sm" onPress={openAuthorizations}>
                  {t('app:authorization.appointmentsPrompt.cta')}
                </Button>
              </VStack>
            </>
          )}
          <VStack gap="$px16">
            <HeadingNext level="h2" size="sm">
              {t('app:coming_up')}
            </HeadingNext>
            <UpcomingAppointments>
              <EmptyPlaceholder
                icon={{ visual: 'MedicalChat', variant: 'grey400' }}
                title={t('app:no_upcoming_appointment')}
                subtitle={t('app:appointment_will_be_displayed_here')}
              />
            </UpcomingAppointments>
          </VStack>
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
