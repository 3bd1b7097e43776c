import { useT } from '../../../typed'
import { InfoCenterCTAs } from '../../service-buttons/InfoCenterCTAs'
import { StoreHelpPage } from './StoreHelpPage'

export default function WellbeingHelpScreen() {
  const t = useT()
  return (
    <StoreHelpPage slug="wellbeing-store" title={t('kivoShop:help.wellbeingCTA')}>
      <InfoCenterCTAs
        showOpticalNetworkCTA={false}
        showEyecareAcuityCTA={false}
        showEyewearCTA={false}
        showTalkToOpticianCTA={false}
      />
    </StoreHelpPage>
  )
}
