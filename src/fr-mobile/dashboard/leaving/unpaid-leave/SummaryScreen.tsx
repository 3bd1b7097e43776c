import { Button, ListItem } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { getErrorMessage } from '../../../identity/apiErrors'
import { formatObfuscatedIban } from '../../../identity/masks'
import { useSepaDocumentToSignContext } from '../../../signing/SepaDocumentToSign'
import { useT, type FrScreen } from '../../../typed'
import { useUnpaidLeave } from './context'
import { FirstDebitRow, MonthlyCostRow } from './CostRows'
import { usePrepareMandate } from './usePrepareMandate'

export default function SummaryScreen({ navigation }: FrScreen<'UnpaidLeaveSummary'>) {
  const t = useT()
  const { employmentId, account, hasSigned } = useUnpaidLeave()
  const { sepaDocumentToSignUrl } = useSepaDocumentToSignContext()
  const prepareMandate = usePrepareMandate(employmentId)
  const { guard, isSending, failure } = useSendGuard()
  const state = hasSigned ? 'signed' : 'open'

  async function moveOn() {
    if (hasSigned) return navigation.navigate('UnpaidLeaveWaitingHellosign')
    // An address serves once: after a visit of the signing page there is none.
    if (!sepaDocumentToSignUrl && account) await prepareMandate(account)
    navigation.navigate('UnpaidLeaveSignSepa')
  }

  return (
    <StepPage
      emoji="✍️"
      title={t(`app:unpaidLeaveSummary.title.${state}`)}
      subtitle={t(`app:unpaidLeaveSummary.subtitle.${state}`)}
      footer={
        <Button size="lg" progress={isSending} onPress={() => guard(moveOn)}>
          {t(hasSigned ? 'app:unpaidLeave.continue' : 'app:unpaidLeaveSummary.sign')}
        </Button>
      }
    >
      <MonthlyCostRow />
      <FirstDebitRow />
      <ListItem
        decorProps={{ type: 'icon', visual: 'Bank' }}
        title={t('app:unpaidLeaveSummary.account')}
        subtitle={formatObfuscatedIban(account?.iban ?? '')}
      />
      <SendFailure failure={failure}>{getErrorMessage(failure, t)}</SendFailure>
    </StepPage>
  )
}
