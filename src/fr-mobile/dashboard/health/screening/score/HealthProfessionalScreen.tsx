/*
 * Offers the professionals who fit the member's scored categories. The page waits first for the
 * results and then for the professionals, and only then mounts the list. A press on a choice is
 * tracked, stored in the screening context and followed by the next step. Skipping opens a
 * separate sheet, which asks first.
 */
import { Screen, SelectOptionItem, Text, VStack } from '@/design-system'
import { Shield } from '@/features/programs/frame/Shield'
import { getMedicalAdminSpecialty } from '@/shared/clinic/team/names'
import { useT as useClinicT } from '@/shared/clinic/typed'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../../../typed'
import { useScreening } from '../context'
import { useSurveyTexts } from '../survey/lifestyleSurvey'
import { useGetHealthProfessionalForCategory, useProfessionalsQuery } from '../survey/professionals'
import { SCORED_CATEGORIES } from '../survey/scoredCategories'
import type { SurveyScore } from '../survey/types'
import { useGoOn } from '../useGoOn'

type Props = FrScreen<'LifestyleScreeningHealthProfessional'>

/** Who of the clinic could help, the weakest habit first. The member chooses one, or none. */
export default function HealthProfessionalScreen({ navigation }: Props) {
  const t = useT()
  const { results } = useScreening()
  // The title and the skip button don't wait for this query: just the list's place shows it as
  // pending.
  const professionals = useProfessionalsQuery()
  // Has to come after the hooks, which must run in the same order on each render.
  if (!results) return <PendingPage queries={[]} mayBeGone />

  const title = t('app:lifestyleScreeningHealthProfessionalScreen.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={title}
        leftItem={<Screen.BackButton />}
        rightItem={
          <Screen.NavButton
            text={t('app:lifestyleScreeningHealthProfessionalScreen.cta.skip')}
            onPress={() => navigation.navigate('LifestyleScreeningHealthProfessionalDismissModal')}
          />
        }
      />
      <Screen.ScrollView>
        <Screen.Title title={title} subtitle={t('app:lifestyleScreeningHealthProfessionalScreen.subtitle')} />
        <Screen.Wrapper>
          {professionals.data ? (
            <Choices score={results.score} />
          ) : (
            <PendingSection queries={[professionals]} />
          )}
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

/**
 * Mounted once the professionals are there, so the empty text means that no category has one, not
 * that they are still loading.
 */
function Choices({ score }: { score: SurveyScore }) {
  const t = useT()
  const clinicT = useClinicT()
  const textOf = useSurveyTexts()
  const { trackEvent } = useTracking()
  const { selectProfessional } = useScreening()
  // Gives a lookup from a category to its professional, or nothing when nobody answers on it.
  const getHealthProfessional = useGetHealthProfessionalForCategory()
  const goOn = useGoOn()

  // The places count the categories that nobody answers on too.
  const choices = score.byCategory.flatMap(({ category, score: points }, index) => {
    // Keeps the order of byCategory, as nothing is sorted here. The index is taken before any
    // category drops out: if the first has nobody, the next one still has index 1, in the tracking
    // too.
    const professional = getHealthProfessional(category)
    // Just the first category can be recommended, and only below 80 points: 79 is, 80 isn't. If
    // nobody answers on it, no choice is marked.
    const isRecommended = index === 0 && points < 80
    // flatMap drops the empty array, so a category without a professional leaves no gap in the
    // list.
    return professional ? { category, index, isRecommended, professional } : []
  })
  // The other hooks stand above this return, for the same reason as on the page.
  if (!choices.length)
    return <Text color="grey700">{t('app:lifestyleScreeningHealthProfessionalScreen.empty')}</Text>

  function choose({ category, index, professional }: (typeof choices)[number]) {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'lifestyle_screening_health_professional', content: category, index },
    })
    // Stored before leading on. The category goes along with the id, since it says what the
    // professional was chosen for.
    selectProfessional({ medicalAdminId: professional.id, category })
    goOn()
  }

  return (
    <Shield>
      <VStack gap="$px16" sx={{ paddingBottom: '$px16' }}>
        {choices.map((choice) => {
          const { picture, goal } = SCORED_CATEGORIES[choice.category]
          // Joined to the specialty without a space, so any separator has to come from the
          // translation itself.
          const recommended = t('app:lifestyleScreeningHealthProfessionalScreen.recommended')
          return (
            <SelectOptionItem
              key={choice.category}
              title={
                getMedicalAdminSpecialty(choice.professional, clinicT) +
                (choice.isRecommended ? recommended : '')
              }
              subtitle={textOf(goal)}
              decorProps={{ type: 'emoji', visual: picture }}
              onPress={() => choose(choice)}
            />
          )
        })}
      </VStack>
    </Shield>
  )
}
