import type { ReactNode } from 'react'
import type { UserBenefitsBalance } from '@/api-sdk/es/benefits'
import type { EnrollmentType } from '@/api-sdk/es/enrollments'
import { Card, Text } from '@/design-system'
import { useOpen, useT } from '../../typed'
import { BenefitIcon, HealthyInsuranceBenefitIcon } from '../payments/transactions/BenefitIcon'
import { isHealthInsurance } from '../payments/transactions/transactions'
import { BenefitCardBalanceFooter, BenefitCardNurseryPaymentsFooter } from './cardFooters'

/** The product's name tells two of them apart. */
const health = (product: 'tirvela' | 'dravo') =>
  ({ title: 'app:benefits.health_coverage', subtitle: `app:benefits.${product}.title` }) as const

const salaryBenefit = (type: 'food' | 'transport' | 'nursery') =>
  ({ type, title: `app:benefits.${type}.shortTitle`, subtitle: `app:benefits.${type}.subtitle` }) as const

const CARDS = [
  { type: 'kivo_tirvela', ...health('tirvela'), route: 'BenefitTirvela' },
  { type: 'kivo_dravo', ...health('dravo'), route: 'BenefitDravo' },
  { ...salaryBenefit('food'), route: 'BenefitFood' },
  { ...salaryBenefit('transport'), route: 'BenefitTransport' },
  { ...salaryBenefit('nursery'), route: 'BenefitNursery' },
] as const

interface Props {
  enrolledBenefits: EnrollmentType[]
  /** A card shows without them. */
  balances: UserBenefitsBalance[] | undefined
  isLoading: boolean
}

export function BenefitsList({ enrolledBenefits, balances, isLoading }: Props) {
  const t = useT()
  const open = useOpen()

  function footerOf(type: EnrollmentType) {
    if (type === 'nursery') return <BenefitCardNurseryPaymentsFooter />
    if (isHealthInsurance(type)) return null
    const balance = balances?.find(({ benefitType }) => benefitType === type)
    return (balance || isLoading) && <BenefitCardBalanceFooter balance={balance} />
  }

  const cards = CARDS.filter(({ type }) => enrolledBenefits.includes(type))
  const hasOneProduct = cards.filter(({ type }) => isHealthInsurance(type)).length === 1
  return cards.map(({ type, title, subtitle, route }) => (
    <BenefitCard
      key={type}
      benefitType={type}
      title={t(title)}
      subtitle={t(
        hasOneProduct && isHealthInsurance(type) ? 'app:benefits.health_coverage_subtitle' : subtitle,
      )}
      onPress={open(route)}
    >
      {footerOf(type)}
    </BenefitCard>
  ))
}

interface CardProps {
  benefitType: EnrollmentType
  title: string
  subtitle: string
  onPress?: () => void
  children?: ReactNode
}

function BenefitCard({ benefitType, title, subtitle, onPress, children }: CardProps) {
  return (
    <Card onPress={onPress}>
      {isHealthInsurance(benefitType) ? (
        <HealthyInsuranceBenefitIcon />
      ) : (
        <BenefitIcon benefitType={benefitType} />
      )}
      <Text size="size18" weight="medium" sx={{ marginTop: '$px12' }}>
        {title}
      </Text>
      <Text color="grey700">{subtitle}</Text>
      {children}
    </Card>
  )
}
