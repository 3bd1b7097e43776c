import { Alert, Button } from '@/design-system'
import { useOpen, useT } from '../../../typed'
import type { ContractToPay } from './debt'

/** For a page on which the member may take a debt for settled. Leads to the payment. */
export function UnpaidNotice({ contract, text }: { contract: ContractToPay; text: string }) {
  const t = useT()
  const open = useOpen()
  return (
    <Alert variant="warning" highContrast description={text}>
      <Button size="sm" variant="secondary" onPress={open('BillingRecovery', contract)}>
        {t('app:heldClaim.unpaidPremiums.cta')}
      </Button>
    </Alert>
  )
}
