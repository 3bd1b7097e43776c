import { Paragraph } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { CoverageBanner } from '../../../member/CoverageBanner'
import { useT } from '../../../typed'
import { TravelAssistanceBlock } from './TravelAssistanceBlock'

export default function TravelAssistanceScreen() {
  const t = useT()
  return (
    <ScreenContainer
      title={t('app:travelAssistance.title')}
      titleEmoji="🌎"
      navProps={{ banner: <CoverageBanner /> }}
    >
      <Paragraph size="size16">{t.rich('app:travelAssistance.description')}</Paragraph>
      <TravelAssistanceBlock />
    </ScreenContainer>
  )
}
