import type { ReactNode } from 'react'
import type { PaymentBenefit } from '@/api-sdk/es/enrollments'
import { Box } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { ContactUs } from '../../../support/ContactUs'
import { useT } from '../../../typed'
import { BenefitIcon } from '../../payments/transactions/BenefitIcon'

export function BenefitPage({ benefitType, children }: { benefitType: PaymentBenefit; children: ReactNode }) {
  const t = useT()
  return (
    <ScreenContainer
      topElement={
        <Box sx={{ paddingHorizontal: '$px16', paddingBottom: '$px12' }}>
          <BenefitIcon benefitType={benefitType} size="lg" />
        </Box>
      }
      title={t(`app:benefits.${benefitType}.title`)}
      subtitle={t(`app:benefits.${benefitType}.subtitle`)}
      footerElement={<ContactUs title={t('app:benefits.sections.details.contactUsTitle')} />}
    >
      {children}
    </ScreenContainer>
  )
}
