import type { FrScreen } from '../../../typed'
import { SettlementIbanPage } from './SettlementIbanPage'
import { WithEditablePerson } from './WithEditablePerson'

export default function UpdateBeneficiarySettlementIbanScreen({
  route,
}: FrScreen<'UpdateBeneficiarySettlementIban'>) {
  return (
    <WithEditablePerson userId={route.params.ibanOwnerUserId}>
      {(known) => <SettlementIbanPage {...known} />}
    </WithEditablePerson>
  )
}
