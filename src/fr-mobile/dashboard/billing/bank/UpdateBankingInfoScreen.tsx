import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentSettlementIbanQuery } from '@/api-sdk/fr/beneficiary/settlementIban'
import {
  useCurrentBillingIbanQuery,
  useCurrentPaymentCardQuery,
} from '@/api-sdk/fr/individual/paymentMethods'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Alert, SelectOptionItem, Text, VStack, type IconProps } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useIsDebited } from '../../../policy/useIsDebited'
import { useReimbursedParent } from '../../../policy/useReimbursedParent'
import { useUnsignedAccount } from '../../../signing/signed'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { InvalidIbanAlert } from '../../papers/post-care/iban/InvalidIbanAlert'
import { obfuscatedIban } from './iban'

export default function UpdateBankingInfoScreen({ navigation }: FrScreen<'UpdateBankingInfo'>) {
  const t = useT()
  const open = useOpen()
  const userId = useCurrentUserId()
  const settlement = useCurrentSettlementIbanQuery(userId)
  const billing = useCurrentBillingIbanQuery(userId)
  const card = useCurrentPaymentCardQuery(userId)
  const profile = useInsuranceProfileQuery(userId)
  const policy = useUserPolicyQuery(userId)
  const { isDebited, wouldBeDebited, isLoading } = useIsDebited()
  const unsigned = useUnsignedAccount(billing.data)
  const parent = useReimbursedParent()

  const accounts = [settlement, billing]
  if (accounts.some(({ data }) => data === undefined)) return <PendingPage queries={accounts} />
  if (isLoading) return <LoadingScreenContainer />

  return (
    <ScreenContainer title={t('app:updateBankingInfoScreen.title')}>
      <VStack gap="$px24">
        <Text>{t('app:updateBankingInfoScreen.paragraph')}</Text>
        {/* The row below only replaces an account. */}
        {policy.data && !settlement.data && !parent && (
          <InvalidIbanAlert ibanOwnerUserId={String(userId)} open={open} />
        )}
        {unsigned && isDebited && (
          <Alert variant="warning" highContrast description={t('app:updateBankingInfoScreen.unsigned')} />
        )}
        <MeansRow
          icon="Piggy"
          title={t('app:updateBankingInfoScreen.selectOptionItem.title.third')}
          value={parent ? undefined : settlement.data && obfuscatedIban(settlement.data.iban)}
          otherwise={
            parent && t('app:updateBankingInfoScreen.parentsAccount', { firstName: parent.firstName })
          }
          onPress={
            parent && profile.data
              ? open('UpdateChildIban', { insuranceProfileId: profile.data.id })
              : open('UpdateSettlementIban')
          }
        />
        {(wouldBeDebited || billing.data) && (
          <MeansRow
            icon="Bank"
            title={t('app:updateBankingInfoScreen.selectOptionItem.title.first')}
            value={billing.data && obfuscatedIban(billing.data.iban)}
            onPress={() => navigation.navigate('UpdateBillingIban')}
          />
        )}
        {card.data === undefined ? (
          <PendingSection queries={[card]} />
        ) : (
          <MeansRow
            icon="Cards"
            title={t('app:updateBankingInfoScreen.selectOptionItem.title.second')}
            value={card.data?.obfuscatedCardNumber}
            onPress={() => navigation.navigate('UpdatePaymentCard')}
          />
        )}
      </VStack>
    </ScreenContainer>
  )
}

interface RowProps {
  icon: IconProps['visual']
  title: string
  value?: string | null
  /** What stands in its place, such as a parent's account. Without either there is nothing to replace. */
  otherwise?: string
  onPress(): void
}

function MeansRow({ icon, value, otherwise, ...row }: RowProps) {
  const t = useT()
  return (
    <SelectOptionItem
      {...row}
      subtitle={value ?? otherwise ?? t('app:updateBankingInfoScreen.selectOptionItem.subtitle')}
      disabled={!value && !otherwise}
      decorProps={{ type: 'icon', visual: icon, variant: 'orange-to-purple', size: 'size40' }}
    />
  )
}
