import { useCurrentUserId } from '@/api-sdk/core'
import {
  useBeneficiariesCurrentSettlementIban,
  useCurrentSettlementIbanQuery,
} from '@/api-sdk/fr/beneficiary/settlementIban'
import {
  useCurrentBillingIbanQuery,
  useCurrentPaymentCardQuery,
} from '@/api-sdk/fr/individual/paymentMethods'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Alert, SelectOptionItem, Text, VStack, type IconProps } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { isMember } from '../../../policy/isMember'
import { useIsDebited } from '../../../policy/useIsDebited'
import { useReimbursedParent } from '../../../policy/useReimbursedParent'
import { useUnsignedAccount } from '../../../signing/signed'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { InvalidIbanAlert } from '../../papers/post-care/iban/InvalidIbanAlert'
import { endOfIban, obfuscatedIban } from './iban'

export default function UpdateBankingInfoScreen({ navigation }: FrScreen<'UpdateBankingInfo'>) {
  const t = useT()
  const open = useOpen()
  const userId = useCurrentUserId()
  const settlement = useCurrentSettlementIbanQuery(userId)
  const billing = useCurrentBillingIbanQuery(userId)
  const card = useCurrentPaymentCardQuery(userId)
  const profile = useInsuranceProfileQuery(userId)
  const policy = useUserPolicyQuery(userId)
  const { isDebited, isLoading } = useIsDebited()
  const unsigned = useUnsignedAccount(billing.data)
  const parent = useReimbursedParent()
  const me = useBeneficiariesQuery(userId).data?.find((one) => isMember(one, userId))
  const accountsOnFile =
    useBeneficiariesCurrentSettlementIban(userId).data?.beneficiariesCurrentSettlementIban
  const isSuspected = me && accountsOnFile?.[me.id]?.isSuspectedInvalid

  const accounts = [settlement, billing]
  if (accounts.some(({ data }) => data === undefined)) return <PendingPage queries={accounts} />
  if (isLoading) return <LoadingScreenContainer />

  return (
    <ScreenContainer title={t('app:updateBankingInfoScreen.title')}>
      <VStack gap="$px24">
        <Text>{t('app:updateBankingInfoScreen.paragraph')}</Text>
        {/* The row below only replaces an account, and looks as if a wrong one were right. */}
        {policy.data && !parent && (!settlement.data || isSuspected) && (
          <InvalidIbanAlert ibanOwnerUserId={String(userId)} open={open} />
        )}
        {unsigned && isDebited && (
          <Alert variant="warning" highContrast description={t('app:updateBankingInfoScreen.unsigned')} />
        )}
        <MeansRow
          icon="Piggy"
          title={t('app:updateBankingInfoScreen.selectOptionItem.title.third')}
          iban={parent ? undefined : settlement.data?.iban}
          otherwise={
            parent && t('app:updateBankingInfoScreen.parentsAccount', { firstName: parent.firstName })
          }
          onPress={
            parent && profile.data
              ? open('UpdateChildIban', { insuranceProfileId: profile.data.id })
              : open('UpdateSettlementIban')
          }
        />
        {billing.data && (
          <MeansRow
            icon="Bank"
            title={t('app:updateBankingInfoScreen.selectOptionItem.title.first')}
            iban={billing.data.iban}
            onPress={() => navigation.navigate('UpdateBillingIban')}
          />
        )}
        {card.data === undefined && <PendingSection queries={[card]} />}
        {card.data && (
          <MeansRow
            icon="Cards"
            title={t('app:updateBankingInfoScreen.selectOptionItem.title.second')}
            otherwise={card.data.obfuscatedCardNumber}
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
  iban?: string
  /** What stands in its place, such as a parent's account. Without either there is nothing to replace. */
  otherwise?: string
  onPress(): void
}

function MeansRow({ icon, iban, otherwise, ...row }: RowProps) {
  const t = useT()
  return (
    <SelectOptionItem
      {...row}
      subtitle={
        iban
          ? obfuscatedIban(iban)
          : (otherwise ?? t('app:updateBankingInfoScreen.selectOptionItem.subtitle'))
      }
      aria-label={
        iban && t('app:updateBankingInfoScreen.account', { title: row.title, end: endOfIban(iban) })
      }
      disabled={!iban && !otherwise}
      decorProps={{ type: 'icon', visual: icon, variant: 'orange-to-purple', size: 'size40' }}
    />
  )
}
