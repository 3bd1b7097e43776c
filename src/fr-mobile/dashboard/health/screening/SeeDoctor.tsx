import { Text, VStack } from '@/design-system'
import { EmergencySection } from '@/shared/clinic/booking/EmergencySection'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useFrNavigation, useT } from '../../../typed'
import { useScreening } from './context'
import { isOftenOverwhelmed } from './survey/concerns'
import { shouldTalk } from './survey/scores'

/** A score can be good although something often hurts, and whoever is overwhelmed may need somebody tonight. */
export function SeeDoctor() {
  const t = useT()
  const navigation = useFrNavigation()
  const { results } = useScreening()
  return (
    <VStack gap="$px12">
      <Text color="grey800">{t('app:lifestyleScreening.seeDoctor')}</Text>
      {results && (shouldTalk(results.score) || isOftenOverwhelmed(results.medicalProfile)) && (
        <EmergencySection psychologicalSupport onPress={() => openAbove(navigation, 'EmergencyResources')} />
      )}
    </VStack>
  )
}
