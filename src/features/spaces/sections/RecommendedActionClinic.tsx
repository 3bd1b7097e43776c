import { useMedicalConversationSpecialtyAvailabilitiesQuery } from '@/api-sdk/clinic/professionals'
import type { HealthSpace, SpaceRecommendedActionClinicRecord } from '@/api-sdk/content/spaces'
import { Section } from '@/features/programs/cards/Section'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useSpacesContext } from '../SpacesContext'
import { useTrackContent } from '../trackContent'
import { useT } from '../typed'
import { RecommendedActionCard } from './RecommendedActionCard'

/** The spaces whose button names the professional who answers. */
const WITH_OWN_EXPERT = ['baby', 'nutrition', 'sex', 'skin', 'woman'] as const

interface Props {
  space: HealthSpace
  action: SpaceRecommendedActionClinicRecord
  ctaVariant?: 'flat'
}

/** A question to the clinic, while somebody answers there. */
export function RecommendedActionClinic({ space, action, ctaVariant }: Props) {
  const t = useT()
  const { actions, app } = useSpacesContext()
  const { isEnabled } = useFeatureFlags()
  const track = useTrackContent(space)
  const specialty = space.defaultMedicalConversationSpecialty
  const availabilities = useMedicalConversationSpecialtyAvailabilitiesQuery(
    { app },
    { enabled: Boolean(specialty) },
  )
  const isServed = availabilities.data?.some((one) => one.specialty === specialty && one.isAvailable)
  if (!specialty || (availabilities.data && !isServed)) return null

  const expert = WITH_OWN_EXPERT.find((slug) => slug === space.slug)
  const cta =
    expert && isEnabled('space_custom_expert_cta')
      ? t(`spaces:space.actions.askCustomExpert.${expert}`)
      : action.ctaTitle || t('spaces:space.actions.askAnExpert')

  function ask() {
    track(action.id, 'recommended_clinic_action')
    actions.startClinicConversation({
      defaultMessage: action.clinicPrefilledText,
      specialty,
      topic: space.defaultMedicalConversationTopic,
      triageItemKeys: space.clinicTriageItems.map(({ key }) => key),
    })
  }

  return (
    <Section>
      {isServed ? (
        <RecommendedActionCard
          picture={
            action.image && (
              <DatoImage image={action.image} width={80} height={80} style={{ borderRadius: 16 }} />
            )
          }
          title={action.title}
          description={action.description}
          cta={cta}
          ctaVariant={ctaVariant}
          onPress={ask}
        />
      ) : (
        <PendingSection queries={[availabilities]} />
      )}
    </Section>
  )
}
