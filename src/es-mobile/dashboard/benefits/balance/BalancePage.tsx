import type { ReactNode } from 'react'
import { useGetUserBenefitsBalances, type UserBenefitsBalance } from '@/api-sdk/es/benefits'
import { Heading } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'

interface Props {
  benefitType: string | undefined
  title: string
  /** The cents that head the page. */
  amountOf(balance: UserBenefitsBalance): number
  children(balance: UserBenefitsBalance): ReactNode
}

/** Explains one part of a benefit's balance. */
export function BalancePage({ benefitType, title, amountOf, children }: Props) {
  const { data, error, isLoading, refetch } = useGetUserBenefitsBalances()
  const balance = data?.find((one) => one.benefitType === benefitType)
  if (isLoading) return <LoadingScreenContainer title={title} />
  if (!balance) return <EsErrorScreen error={error} onPress={refetch} />
  return (
    <ScreenContainer navProps={{ title }}>
      <Heading variant="lg">{formatCentsAmountWithCurrency(amountOf(balance))}</Heading>
      {children(balance)}
    </ScreenContainer>
  )
}
