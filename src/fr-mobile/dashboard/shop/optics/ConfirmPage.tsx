import type { ReactNode } from 'react'
import { BaseText, Screen, VStack } from '@/design-system'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { StayHere } from '@/shared/common-mobile/navigation/StayHere'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useFrNavigation, useT } from '../../../typed'
import { ServiceDisruptionAlert } from './delivery/ServiceDisruptionAlert'

const STORES = {
  eyewear: { texts: 'eyewear:checkout.confirmation', terms: 'eyewear-legal-info' },
  contact_lens: { texts: 'contactLens:checkout.confirmation', terms: 'contact-lens-legal-info' },
} as const

interface Props {
  service: keyof typeof STORES
  subtitle?: string
  isOrdering: boolean
  /** What is being ordered. */
  children: ReactNode
  /** The way to order it. The terms of sale follow. */
  footer: ReactNode
}

/** The last look at an order, which can still be changed. */
export function ConfirmPage({ service, subtitle, isOrdering, children, footer }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const { texts, terms } = STORES[service]
  const openTerms = () => openAbove(navigation, 'KivoShopHelp', { slug: terms })
  return (
    <StepPage
      navTitle={t('kivoShop:checkout.title')}
      title={t(`${texts}.title`)}
      subtitle={subtitle}
      leftItem={<Screen.BackButton onPress={isOrdering ? () => {} : undefined} />}
      footer={
        <>
          {footer}
          <BaseText size="size14" color="grey700" align="center">
            {t.rich(`${texts}.legalConditions`, { link: <InlineLink size="size14" onPress={openTerms} /> })}
          </BaseText>
        </>
      }
    >
      {isOrdering && <StayHere />}
      {/* What is being ordered can't be changed. */}
      <VStack gap="$px32" sx={{ pointerEvents: isOrdering ? 'none' : 'auto' }}>
        <ServiceDisruptionAlert service={service} />
        {children}
      </VStack>
    </StepPage>
  )
}
