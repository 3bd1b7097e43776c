import { Button, Li, Ol, Spacer } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { usePolicyBanner } from '../../../../policy/usePolicyBanner'
import { useOpen, useT } from '../../../../typed'
import { KivoPaymentCard } from '../KivoPaymentCard'

export default function KivoPaymentCardOnboardingIntro() {
  const t = useT()
  const open = useOpen()
  return (
    <StepPage
      banner={usePolicyBanner()}
      title={t('app:kivoPaymentCardOnboarding.intro.title')}
      footer={
        <Button onPress={open('KivoPaymentCardOnboardingTermsOfService')}>
          {t('app:kivoPaymentCardOnboarding.intro.cta')}
        </Button>
      }
    >
      <KivoPaymentCard />
      <Spacer size={8} />
      <Ol indentLevel={0}>
        {t.list('app:kivoPaymentCardOnboarding.intro.points').map((point) => (
          <Li key={point}>{point}</Li>
        ))}
      </Ol>
    </StepPage>
  )
}
