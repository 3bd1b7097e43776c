import { useContractCreditTransferIbanQuery } from '@/api-sdk/fr/individual/contractPayments'
import { Box, ListItem, showToast, Text } from '@/design-system'
import { copyText } from '@/platform/clipboard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { BIC_FORMAT, formatString, LONGEST_IBAN_FORMAT } from '../../../identity/masks'
import { useT } from '../../../typed'
import type { ContractToPay } from './debt'

/** The insurer's account, where a contract has one: otherwise only a card can pay. */
export function BankTransfer({ contractId, contractType }: ContractToPay) {
  const t = useT()
  const account = useContractCreditTransferIbanQuery(contractId, contractType)
  if (!account.data) return account.data === undefined && <PendingSection queries={[account]} />

  const { iban, bic } = account.data
  return (
    <Box>
      <Text>{t('app:paymentOptions.byTransfer')}</Text>
      <CopyRow title="IBAN" value={iban} mask={LONGEST_IBAN_FORMAT} />
      {bic && <CopyRow title="BIC" value={bic} mask={BIC_FORMAT} />}
    </Box>
  )
}

function CopyRow({ title, value, mask }: { title: string; value: string; mask: string }) {
  const t = useT()
  const copy = () =>
    copyText(value).then(
      () => showToast({ message: t('app:paymentOptions.copied', { name: title }) }),
      (error) => tellFailure(error, t('app:errorGeneric')),
    )
  return (
    <ListItem
      size="md"
      title={title}
      subtitle={formatString(value, mask)}
      optionProps={{
        type: 'text',
        text: t('app:beneficiaryProfileScreen.body.info.copy'),
        color: 'action500',
      }}
      onPress={copy}
    />
  )
}
