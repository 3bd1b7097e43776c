import { useT } from '../../../../typed'
import { InfoCenterCTAs } from '../../../service-buttons/InfoCenterCTAs'
import { StoreHelpPage } from '../../help/StoreHelpPage'

export default function ContactLensHelpScreen() {
  const t = useT()
  return (
    <StoreHelpPage slug="contact-lens-store" title={t('kivoShop:help.contactLensesCTA')}>
      <InfoCenterCTAs
        context="contactLenses"
        showOpticalNetworkCTA={false}
        showEyecareAcuityCTA={false}
        showEyewearCTA={false}
        showTalkToDietitianCTA={false}
      />
    </StoreHelpPage>
  )
}
