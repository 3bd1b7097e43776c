import type { PaymentBenefit } from '@/api-sdk/es/enrollments'
import { ListHeader, ListItem, type IconName } from '@/design-system'
import { useT } from '../../../typed'

/** Each `text` names a title and a description. */
const USES = {
  food: [
    { visual: 'Coffee', text: 'food.details.uses.use1', allowed: true },
    { visual: 'Home', text: 'food.details.uses.use2', allowed: true },
    { visual: 'Label', text: 'food.details.uses.use3', allowed: false },
  ],
  transport: [
    { visual: 'Cards', text: 'transport.details.uses.use1', allowed: true },
    { visual: 'Driving', text: 'transport.details.uses.use2', allowed: false },
  ],
  nursery: [
    { visual: 'BabyBottle', text: 'nursery.details.uses.use1', allowed: true },
    { visual: 'BooksAlt', text: 'nursery.details.uses.use2', allowed: false },
    { visual: 'Sun', text: 'nursery.details.uses.use3', allowed: false },
  ],
} as const satisfies Record<PaymentBenefit, { visual: IconName; text: string; allowed: boolean }[]>

const PAYMENT_METHODS = {
  food: [{ visual: 'Card', text: 'food.details.howItWorks.cardPayment' }],
  transport: [{ visual: 'Card', text: 'transport.details.howItWorks.cardPayment' }],
  nursery: [
    { visual: 'Card', text: 'nursery.details.howItWorks.paymentRequest' },
    { visual: 'KivoLogo', text: 'nursery.details.howItWorks.paymentHandling' },
  ],
} as const

const FOR_ALL = [
  { visual: 'Profile', text: 'sections.details.howItWorks.salarySacrifice' },
  { visual: 'Piggy', text: 'sections.details.howItWorks.taxSavings' },
] as const

export function BenefitUsageInformation({ benefitType }: { benefitType: PaymentBenefit }) {
  const t = useT()
  return (
    <>
      <ListHeader title={t('app:benefits.sections.details.uses.title')} />
      {USES[benefitType].map(({ visual, text, allowed }) => (
        // The disabled look would be too pale to read, so only the icon fades.
        <ListItem
          key={text}
          title={t(`app:benefits.${text}.title`)}
          subtitle={t(`app:benefits.${text}.description`)}
          decorProps={{ type: 'icon', visual, color: allowed ? 'grey700' : 'grey400' }}
          optionProps={{
            type: 'icon',
            visual: allowed ? 'RoundedCheck' : 'RoundedCross',
            color: allowed ? 'positive700' : 'negative500',
            'aria-label': t(`app:benefits.sections.details.uses.${allowed ? 'allowed' : 'notAllowed'}`),
          }}
        />
      ))}
      <ListHeader title={t('app:benefits.sections.details.howItWorks.title')} />
      {[...PAYMENT_METHODS[benefitType], ...FOR_ALL].map(({ visual, text }) => (
        <ListItem
          key={text}
          title={t(`app:benefits.${text}.title`)}
          subtitle={t(`app:benefits.${text}.description`)}
          decorProps={{ type: 'icon', visual, color: 'grey700' }}
        />
      ))}
    </>
  )
}
