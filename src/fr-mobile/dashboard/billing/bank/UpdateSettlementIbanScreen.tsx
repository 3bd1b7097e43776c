import { useCurrentUserId } from '@/api-sdk/core'
import {
  useCurrentSettlementIbanQuery,
  useSetSettlementIbanMutation,
} from '@/api-sdk/fr/beneficiary/settlementIban'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type FrScreen } from '../../../typed'
import { IbanForm } from './IbanForm'
import { useSharedAccountNotice } from './useSharedAccountNotice'

export default function UpdateSettlementIbanScreen({ navigation }: FrScreen<'UpdateSettlementIban'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const current = useCurrentSettlementIbanQuery(userId)
  const setIban = useSetSettlementIbanMutation()
  const notice = useSharedAccountNotice(userId)
  if (!userId || current.data === undefined) return <PendingPage queries={[current]} />

  return (
    <IbanForm
      title={t('app:updateSettlementIbanNavigator.title.updateIban')}
      paragraph={t('app:updateSettlementIbanScreen.paragraph')}
      currentIban={current.data?.iban}
      notice={notice}
      buttonLabel={t('app:updateSettlementIbanScreen.cta')}
      onSubmit={async (iban) => {
        await setIban.mutateAsync({ userId, iban })
        navigation.replace('UpdateSettlementIbanSuccess')
      }}
    />
  )
}
