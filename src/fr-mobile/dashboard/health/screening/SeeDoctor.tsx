import { Text, VStack } from '@/design-system'
import { EmergencySection } from '@/shared/clinic/booking/EmergencySection'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useFrNavigation, useT } from '../../../typed'
import { shouldTalk } from './survey/scores'
import type { SurveyScore } from './survey/types'

/** A score can be good although something often hurts, and whoever is overwhelmed may need somebody tonight. */
export function SeeDoctor({ score }: { score: SurveyScore }) {
  const t = useT()
  const navigation = useFrNavigation()
  return (
    <VStack gap="$px12">
      <Text color="grey800">{t('app:lifestyleScreening.seeDoctor')}</Text>
      {shouldTalk(score) && (
        <EmergencySection psychologicalSupport onPress={() => openAbove(navigation, 'EmergencyResources')} />
      )}
    </VStack>
  )
}
