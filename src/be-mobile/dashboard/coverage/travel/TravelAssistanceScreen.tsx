import { useDependentsQuery } from '@/api-sdk/be/family'
import { listedSoFar } from '@/api-sdk/core'
import { Paragraph } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../../typed'
import { CoverNotLoaded } from '../delays/CoverNotLoaded'
import { Footer } from '../Footer'
import { EuropAssistance } from './EuropAssistance'

/** Somebody in need abroad has a bad line, perhaps: the ways to reach the assistance wait for no answer. */
export default function TravelAssistanceScreen() {
  const t = useT()
  const family = useDependentsQuery({})
  const title = t('app:travelAssistance.title')
  return (
    <ScreenContainer title={title} titleEmoji="✈️">
      <Paragraph size="size16" color="grey700">
        {t.rich('app:travelAssistance.description')}
      </Paragraph>
      {family.data ? <CoverNotLoaded /> : <PendingSection queries={[family]} />}
      <EuropAssistance dependents={listedSoFar(family.data)} />
      <Footer coverageName={title} />
    </ScreenContainer>
  )
}
