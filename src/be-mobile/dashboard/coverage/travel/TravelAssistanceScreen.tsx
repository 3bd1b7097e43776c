import { useDependentsQuery } from '@/api-sdk/be/family'
import { Paragraph } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../../typed'
import { Footer } from '../Footer'
import { EuropAssistance } from './EuropAssistance'

export default function TravelAssistanceScreen() {
  const t = useT()
  const family = useDependentsQuery({})
  if (!family.data) return <PendingPage queries={[family]} />

  const title = t('app:travelAssistance.title')
  return (
    <ScreenContainer title={title} titleEmoji="✈️">
      <Paragraph size="size16" color="grey700">
        {t.rich('app:travelAssistance.description')}
      </Paragraph>
      <EuropAssistance dependents={family.data} />
      <Footer coverageName={title} />
    </ScreenContainer>
  )
}
