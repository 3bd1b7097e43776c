import { SelectOptionItem, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from './typed'

const TEXTS = 'userProfile:profile.addDependent.home'

interface Props {
  onPressPartner(): void
  onPressChild(): void
  hasPartner: boolean
  isChildOver25?: boolean
  /** What the member would pay, in cents a month. Without it no price shows. */
  partnerContribution?: number
  /** Of a child below the age limit. */
  childContribution?: number
}

export function AddDependentTypeOptions({ hasPartner, isChildOver25, ...props }: Props) {
  const t = useT()
  const price = (name: 'contribution' | 'childContribution', cents?: number) =>
    cents === undefined
      ? undefined
      : t(`${TEXTS}.${name}`, { employeeContribution: formatCentsAmountWithCurrency(cents) })
  return (
    <VStack gap="$px12">
      <SelectOptionItem
        testID="add_partner_button"
        decorProps={{ type: 'emoji', visual: '🥰' }}
        title={t(`${TEXTS}.typePartner`)}
        subtitle={
          hasPartner ? t(`${TEXTS}.alreadyInsured`) : price('contribution', props.partnerContribution)
        }
        disabled={hasPartner}
        onPress={props.onPressPartner}
      />
      <SelectOptionItem
        testID="add_child_button"
        decorProps={{ type: 'emoji', visual: '🐣' }}
        title={t(isChildOver25 ? `${TEXTS}.typeChildOver25` : `${TEXTS}.typeChild`)}
        subtitle={price('childContribution', props.childContribution)}
        onPress={props.onPressChild}
      />
    </VStack>
  )
}
