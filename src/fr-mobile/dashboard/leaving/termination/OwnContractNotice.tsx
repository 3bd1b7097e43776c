import { useCurrentUserId } from '@/api-sdk/core'
import { useHealthContractQuery } from '@/api-sdk/fr/individual/healthContract'
import { Alert, Button } from '@/design-system'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

/** Whether the member has a contract that they pay alone, and that nobody has ended. Undefined until it is known. */
export function useHasOwnContract() {
  const contract = useHealthContractQuery(useCurrentUserId()).data
  return contract === undefined ? undefined : contract !== null && !contract.endDate
}

/** For whoever joins a company's cover beside such a contract. Only we can end it on the right day, without a gap. */
export function OwnContractNotice() {
  const t = useT()
  const contactUs = useContactUs()
  const initialMessage = t('app:individualTerminationNotAllowedScreen.body.footer.careMessage')
  if (!useHasOwnContract()) return null
  return (
    <Alert variant="warning" highContrast description={t('app:ownContractNotice')}>
      <Button
        size="sm"
        variant="secondary"
        onPress={() => contactUs({ initialMessage, page: 'individual_health_insurance' })}
      >
        {t('app:individualTerminationNotAllowedScreen.body.footer.paragraph.second')}
      </Button>
    </Alert>
  )
}
