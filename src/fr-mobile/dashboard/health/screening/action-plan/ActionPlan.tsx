import type { ReactNode } from 'react'
import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { SessionEndedError } from '@/api-sdk/core'
import { Button, HeadingNext, Screen, VStack } from '@/design-system'
import { HealthProgramPromotionalCard } from '@/features/programs/cards/HealthProgramPromotionalCard'
import { Shield } from '@/features/programs/frame/Shield'
import { useAvailablePrograms } from '@/features/programs/program/useAvailablePrograms'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useAskClinicConsent } from '@/shared/clinic/consent/useAskClinicConsent'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useFrNavigation, useT } from '../../../../typed'
import { CheckupButtons } from '../CheckupButtons'
import { useHealthProfessional } from '../survey/professionals'
import type { ScreeningResults, SelectedProfessional } from '../survey/types'
import { findOpenTalk, useMeetProfessional } from '../survey/useMeetProfessional'
import { useGoOn } from '../useGoOn'
import { OpenTalk } from './OpenTalk'
import { ProfessionalCard } from './ProfessionalCard'

interface Props extends Pick<ScreeningResults, 'medicalAppointments' | 'recommendedPrograms'> {
  selectedProfessional?: SelectedProfessional
  /** The member goes on, but nobody is to write. */
  onPostpone?(): void
}

export function ActionPlan(props: Props) {
  const { medicalAppointments, recommendedPrograms, selectedProfessional, onPostpone } = props
  const t = useT()
  const navigation = useFrNavigation()
  const goOn = useGoOn()
  const askConsent = useAskClinicConsent((params) =>
    navigation.navigate('HealthServicesConsentModal', params),
  )
  const meet = useMeetProfessional()
  const { guard, isSending } = useSendGuard()
  const programs = useAvailablePrograms({ programSlugs: recommendedPrograms })
  const { professional, team } = useHealthProfessional(selectedProfessional?.medicalAdminId)
  const talks = useMedicalConversationsForListQuery({ enabled: selectedProfessional !== undefined })
  // Who was chosen would else be forgotten.
  const isAwaited = selectedProfessional !== undefined && !(team.data && talks.data)
  const talk = selectedProfessional && talks.data && findOpenTalk(talks.data, selectedProfessional.category)
  const willWrite = !talk && professional !== undefined

  async function goOnWithProfessional() {
    if (willWrite && selectedProfessional) {
      if (!(await askConsent())) return
      try {
        await meet(professional, selectedProfessional.category)
      } catch (error) {
        if (error instanceof SessionEndedError) return
        Logger.warn('Could not open a conversation from the action plan', { error })
        tellFailure(error, t('app:lifestyleScreeningActionPlanScreen.notOpened'))
        return
      }
    }
    // The member may have left while the answer was on its way.
    if (navigation.isFocused()) goOn()
  }

  function postpone() {
    onPostpone?.()
    goOn()
  }

  const title = t('app:lifestyleScreeningActionPlanScreen.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={title}
        leftItem={<Screen.BackButton />}
        rightItem={
          (willWrite || isAwaited) && (
            <Screen.NavButton text={t('app:cta.later')} disabled={isSending} onPress={postpone} />
          )
        }
      />
      <Screen.ScrollView>
        <Screen.Title title={title} />
        <Screen.Wrapper>
          <VStack gap="$px24" sx={{ paddingBottom: '$px24' }}>
            {programs.length > 0 && (
              <Section
                title={t('app:lifestyleScreeningActionPlanScreen.programs', { count: programs.length })}
              >
                {programs.map((program) => (
                  <HealthProgramPromotionalCard
                    key={program.slug}
                    program={program}
                    onOpen={(step) => navigation.navigate(...step)}
                  />
                ))}
              </Section>
            )}
            {selectedProfessional && (talk || willWrite || isAwaited) && (
              <Section title={t('app:lifestyleScreeningActionPlanScreen.professional')}>
                {isAwaited && <PendingSection queries={[team, talks]} />}
                {talk && <OpenTalk talk={talk} />}
                {!isAwaited && willWrite && (
                  <ProfessionalCard professional={professional} category={selectedProfessional.category} />
                )}
              </Section>
            )}
            {medicalAppointments.length > 0 && (
              <Section title={t('app:lifestyleScreeningActionPlanScreen.checkups')}>
                <CheckupButtons checkups={medicalAppointments} />
              </Section>
            )}
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <Shield>
          <Button
            size="lg"
            disabled={isAwaited}
            progress={isSending}
            onPress={() => (talk ? postpone() : guard(goOnWithProfessional))}
          >
            {t('app:lifestyleScreeningActionPlanScreen.cta')}
          </Button>
        </Shield>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <VStack gap="$px8">
    <HeadingNext level="h2" size="xs">
      {title}
    </HeadingNext>
    {children}
  </VStack>
)
