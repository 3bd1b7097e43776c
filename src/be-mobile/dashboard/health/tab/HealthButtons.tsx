/*
 * Shows the Health tab's buttons: medical chat, a psychologist, meditation and, within an
 * experiment, a video consultation. The experiment decides between two layouts, and its cohort
 * decides how the last two buttons of the second one look. Capabilities and feature flags are read
 * once at the top and handed down. Each press goes through useTrackedCTA with the cohort of the
 * layout on show.
 */
import { FeatureFlag } from '@/api-sdk/be/featureFlags'
import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import type { Capabilities } from '@/api-sdk/be/records/user'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { HStack, ServiceButton, VStack, type ServiceButtonProps } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { Cohort, useHealthServicesSecondExperiment, useRunningCohort } from '../../../services/experiments'
import { TalkToPsychologistCTA } from '../../../services/TalkToPsychologistCTA'
import { useTrackedCTA } from '../../../services/useTrackedCTA'
import { useOpen, useT } from '../../../typed'

interface Rights {
  /**
   * Undefined until the query has data. Buttons that depend on a capability are hidden till then.
   */
  capabilities: Capabilities | undefined
  isEnabled(flag: FeatureFlag): boolean
}

type Experiment = Rights & { cohort: Cohort }
/**
 * What differs between the full-width and the side-by-side buttons.
 */
type Look = Pick<ServiceButtonProps, 'style' | 'titleSize'> & { displaySubtitles: boolean }

const CHAT = { icon: 'MedicalChat', iconGradient: 'orange-to-purple' } as const

export function HealthButtons() {
  const rights = { capabilities: useCapabilitiesQuery().data, isEnabled: useFeatureFlags().isEnabled }
  // This isEnabled tells whether the experiment runs. The one in rights is a function that checks
  // a single feature flag.
  const { isEnabled, cohort } = useHealthServicesSecondExperiment()
  return (
    <VStack gap="$px8">
      {isEnabled ? <Experiment2CohortHealthCTAs {...rights} cohort={cohort} /> : <HealthCTAs {...rights} />}
    </VStack>
  )
}

function HealthCTAs(rights: Rights) {
  const t = useT()
  const open = useOpen()
  // The standard layout isn't part of the second experiment, so it looks up its cohort itself
  // instead of being given one.
  const cohort = useRunningCohort()
  const tracked = useTrackedCTA(cohort)
  return (
    <>
      <ServiceButton
        {...CHAT}
        title={t('app:healthTab.medicalChat.cta.title')}
        subtitle={t(
          rights.capabilities?.videoConsultation
            ? 'app:healthTab.medicalChat.cta.descriptionWithVideoConsultation'
            : 'app:healthTab.medicalChat.cta.description',
        )}
        onPress={tracked('medical_chat_cta', 2, open('TriageHealthTopics'))}
      />
      <TalkToPsychologistCTA />
      <MeditationCTA {...rights} cohort={cohort} displaySubtitles />
    </>
  )
}

/**
 * The treatment cohort gets the last two buttons below each other, with subtitles. Any other
 * cohort gets them side by side, with small titles and no subtitles, each taking an equal share of
 * the row.
 */
function Experiment2CohortHealthCTAs(experiment: Experiment) {
  const t = useT()
  const open = useOpen()
  const tracked = useTrackedCTA(experiment.cohort)
  const consultation = { sessionType: TherapistBookingSessionType.Consultation }
  return (
    <>
      <ServiceButton
        {...CHAT}
        title={t('app:healthTab.medicalChat.ctaExperiment.title')}
        subtitle={t('app:healthTab.medicalChat.ctaExperiment.description')}
        onPress={tracked('medical_chat_cta', 2, open('TriageHealthTopics'))}
      />
      {experiment.capabilities?.videoConsultation && (
        <ServiceButton
          icon="VideoOn"
          iconGradient="pink-to-blue"
          title={t('app:healthTab.medicalChat.ctaExperimentVideo.title')}
          subtitle={t('app:healthTab.medicalChat.ctaExperimentVideo.description')}
          onPress={tracked('medical_consult_cta', 1, open('BookingEntrypoint', consultation))}
        />
      )}
      {experiment.cohort === Cohort.Treatment ? (
        <Experiment2CohortHealthLastCTAs {...experiment} displaySubtitles />
      ) : (
        <HStack gap="$px8">
          <Experiment2CohortHealthLastCTAs
            {...experiment}
            displaySubtitles={false}
            titleSize="size12"
            style={{ flex: 1 }}
          />
        </HStack>
      )}
    </>
  )
}

/**
 * A fragment adds no layout of its own, so the parent decides whether the buttons are stacked or
 * share a row.
 */
function Experiment2CohortHealthLastCTAs({ capabilities, isEnabled, cohort, ...look }: Experiment & Look) {
  return (
    <>
      <TalkToPsychologistCTA isExperiment {...look} />
      <MeditationCTA {...{ capabilities, isEnabled, cohort }} {...look} />
    </>
  )
}

/**
 * Needs both the mindfulness capability and the feature flag, and renders nothing if either is
 * missing. Without subtitles, the short description takes the place of the title, so the button
 * still says what it offers.
 */
function MeditationCTA({
  capabilities,
  isEnabled,
  cohort,
  displaySubtitles,
  ...look
}: Rights & Look & { cohort?: Cohort }) {
  const t = useT()
  const open = useOpen()
  const tracked = useTrackedCTA(cohort)
  // The check has to come after the hooks, which must run in the same order on every render.
  if (!capabilities?.mindfulness || !isEnabled(FeatureFlag.MeditationAndBreathingExercises)) return null
  return (
    <ServiceButton
      {...look}
      icon="Lotus"
      iconGradient="green-to-blue"
      title={t(
        `app:healthTab.meditationAndBreathingExercises.cta.${displaySubtitles ? 'title' : 'descriptionShort'}`,
      )}
      subtitle={displaySubtitles && t('app:healthTab.meditationAndBreathingExercises.cta.description')}
      onPress={tracked(
        'meditation_breathing_exercises_cta',
        1,
        open('MeditationAndBreathingExercisesLibrary'),
      )}
    />
  )
}
